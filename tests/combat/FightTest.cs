using Brondelix.Content;

/// A hero on a long floor, with a weapon that the test swings for him, and foes to his right.
public abstract class FightTest : HeroTest
{
    protected readonly FightCollider weapon;
    protected readonly List<string> sounds = new();

    protected FightTest()
    {
        Floor(-200, 200);
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = true;
        GlobalParam.ShaderPresetList = CharacterLooks.Presets;
        weapon = Weapon<FightCollider>(hero, Layers.PlayerFightCollider);
        Audio.EventFired += (name, _, _) => sounds.Add(name);
        Wait(1);
        hero.Fight.attackColliders.attackColFightCollider = weapon;
    }

    /// The weapon reaches from -20 to 20.
    internal static T Weapon<T>(CustomBehavior owner, int layer) where T : HitCollider, new() => SceneBuilding.Place("Weapon", 0, 3).Off().OnLayer(layer)
        .With<BoxCollider>(c => (c.size, c.IsTrigger, c.Enabled) = (new(40, 4), true, false))
        .With<T>(f => f.attachedGameObject = owner.Object).With<Transform>(t => t.Object.Active = true).Get<T>();

    protected static AI2DController Foe(float x, Action<AI2DController, EnemyFight> set = null)
    {
        var template = Dummy.Body().Child("Graphics", looks => looks.With<Animator>(a => a.graph = Dummy.Graph()).With<AnimatorWatcher>());
        var controller = template.Get<AI2DController>();
        controller.graphics = template.Transform.Find("Graphics").Object;
        template.Get<HealthManager>().maxLife = 100;
        set?.Invoke(controller, template.Get<EnemyFight>());
        var foe = EngineObject.Copy(template, new Vector3(x, 0, 0), Quaternion.Identity).Get<AI2DController>();
        Wait(0.2f);
        return foe;
    }

    internal static void Load(CustomBehavior attacker, Attack attack)
    {
        var fight = attacker.Fight;
        (fight.CurrentAttack, fight.CurrentAttackValue) = (attack, attack.damageValue);
        fight.SetCurrentForceValue(attack.ForceApplied);
        fight.SetCurrentStunValue(attack.stunValue);
    }

    protected static void Open(HitCollider edge)
    {
        edge.ResetFightCollider();
        edge.Get<Collider>().Enabled = true;
    }

    internal static void Swing(HitCollider edge, float seconds = 0.1f)
    {
        Open(edge);
        Wait(seconds);
        edge.Get<Collider>().Enabled = false;
    }

    protected void Strike(PlayerAttack attack, float seconds = 0.1f)
    {
        Load(hero, attack);
        Swing(weapon, seconds);
    }

    /// Makes a foe far behind the hero, with a claw that reaches him even from there.
    protected static AI2DController Ambush(EnemyAttack attack, out FightCollider claw)
    {
        var foe = Foe(-40);
        claw = Weapon<FightCollider>(foe, Layers.DamageToPlayer);
        Load(foe, attack);
        return foe;
    }

    protected static float Lost(CustomBehavior victim) => victim.HealthManager.maxLife - victim.HealthManager.CurrentLife;
    protected static float X(CustomBehavior character) => character.GetRigidPosition().X;
    protected static void Frame() => GameLoop.RunFrame(1 / 60.0);
}
