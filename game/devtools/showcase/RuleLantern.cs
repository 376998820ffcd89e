using static GlobalGameplayManager;

/// Hangs over the ground and changes the rules of the level when a hero touches it.
public class RuleLantern : Behaviour
{
    public enum Rule { SlowWhileNear, SlowMotion, Race, TouchCountsAsHit }

    public Rule rule;

    readonly HashSet<SceneObject> heroesNear = new();

    public override void OnTriggerEnter(Contact contact)
    {
        var hero = contact.Other.Transform.Root.Object;
        if (hero.Get<PlayerControllerCustom>() == null || !heroesNear.Add(hero)) return;
        var rules = GlobalGameplayManager.singleton;
        if (rule == Rule.SlowWhileNear) TimeManager.SetTimeScaleFromLevelDesign(0.3f);
        else if (rule == Rule.SlowMotion) TimeManager.SlowMotionWithFade(0.5f, 0.2f, 1, 1);
        else if (rule == Rule.TouchCountsAsHit) EventManager.SendMessage(new FightComponent.HitInfo { attacker = hero, victim = Object }, CustomMessage.PlayerHitEnemy);
        else
        {
            bool isRace = rules.GetCurrentGameMode() == GameMode.Runner;
            rules.ChangeGameMode(isRace ? GameMode.Adventure : GameMode.Runner, false);
            rules.InitGameMode();
        }
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (heroesNear.Remove(contact.Other.Transform.Root.Object) && heroesNear.Count == 0 && rule == Rule.SlowWhileNear) TimeManager.ResetTimeScale();
    }
}
