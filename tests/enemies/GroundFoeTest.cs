using Brondelix.Content;
using Brondelix.Content.Puppets;

/// A hero whom nothing harms, on a floor from -150 to 150, and beetles without drawings that are after him.
public abstract class GroundFoeTest : HeroTest
{
    protected const float Width = 3.4f;

    protected readonly List<AI2DController> foes = new();

    static int kinds;

    protected GroundFoeTest()
    {
        Floor(-150, 150);
        GlobalParam.ShaderPresetList = CharacterLooks.Presets;
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = true;
        hero.SetPosition(new(0.01f, 0, 0));                     // not exactly at the origin: there, enemies wouldn't notice him
        Join(hero);
    }

    protected static EnemiesManager Manager => EnemiesManager.singleton;

    protected static PlayerControllerCustom Join(PlayerControllerCustom hero)
    {
        hero.canBeHit = false;
        PlayerNetSpawner.PutInPlay(hero);
        Manager.UpdatePlayerListAndFightZones(null);
        return hero;
    }

    protected static PlayerControllerCustom Friend(float x) =>
        Join(Make("Rasko", new(x, 0, 0), friend => friend.playerIdInputs = PlayerNetSpawner.SpawnedPlayers.Count));

    protected static SceneObject Kind(Action<AI2DController, EnemyFight, EnemyGroundStateMachine> set = null, EnemySizeType size = EnemySizeType.average)
    {
        var kind = Kind<EnemyGroundStateMachine>(size);
        set?.Invoke(kind.Get<AI2DController>(), kind.Get<EnemyFight>(), kind.Get<EnemyGroundStateMachine>());
        return kind;
    }

    protected static SceneObject Kind<TMachine>(EnemySizeType size = EnemySizeType.average) where TMachine : StateMachine, new()
    {
        var kind = Foe.Body<TMachine>("Foe" + kinds++, size, life: 9, Width, height: 6, speed: 15).WithAttackBox(new(Width, 4), new(2.4f, 3))
            .Attacks(EnemyAttackSetType.Normal, new EnemyAttack { damageValue = 8 });
        return kind.Child("Graphics", looks => kind.Get<AI2DController>().graphics =
            looks.With<Animator>(a => a.graph = FoeAnimator.For("Beetle")).With<AnimationEventsHandler>().With<AnimatorWatcher>());
    }

    protected static void Peaceful(AI2DController body, EnemyFight fight, EnemyGroundStateMachine machine) => fight.minAttackCooldown = -1;

    protected AI2DController Spawn(SceneObject kind, float x, EnemiesPropertiesPreset preset = null)
    {
        foes.Add(EnemiesManager.SpawnEnemy(kind, new(x, 0, 0), skipSpawningState: true, preset: preset).Get<AI2DController>());
        return foes[^1];
    }

    /// A foe that stands ready to the right of the hero, and faces him.
    protected AI2DController Engaged(SceneObject kind)
    {
        var foe = Spawn(kind, 9);
        Until(() => foe.enemyFight.imAmInFightZone && foe.GetSpriteDirection() < 0 && foe.IsAnimatorStateWithTagActive("Idle"));
        return foe;
    }

    protected static float X(CustomBehavior character) => character.GetRigidPosition().X;
    protected static string StateOf(AI2DController foe) => foe.stateMachine.GetLowestActiveStateTag();
    protected static void Send(AI2DController foe, string state, object param = null) => foe.stateMachine.TransitionTo(state, param);

    protected static void Watch(float seconds, Action eachFrame)
    {
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            GameLoop.RunFrame(1 / 60.0);
            eachFrame();
        }
    }
}
