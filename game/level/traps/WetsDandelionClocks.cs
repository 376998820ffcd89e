/// Drops that keep falling from a pane. A dandelion clock that gets wet drops its rider, and comes back when it has dried.
public class WetsDandelionClocks : Behaviour
{
    public float dryingTime = 2;                    // seconds until the clock is dry
    [AudioEvent] public string wetSound;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!Enabled || !contact.Other.IsBodyOf(out PlayerControllerCustom hero) || !hero.stateMachine.IsStateActive(StateNames.FlyMode)) return;
        hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        hero.AvailableJumps = hero.maxPossibleJumps;
        Audio.Fire(wetSound, Object);
        GlobalGameplayManager.singleton.Run(Dry(hero, dryingTime));
    }

    static IEnumerator<Wait> Dry(PlayerControllerCustom hero, float seconds)
    {
        yield return Wait.Seconds(seconds);
        // A hero who is in the middle of a blow gets the clock back right after it.
        yield return Wait.While(() => MayFly(hero) && !hero.stateMachine.IsStateActive(StateNames.NormalMovement) && !hero.stateMachine.IsStateActive(StateNames.FlyMode));
        if (MayFly(hero) && hero.stateMachine.IsStateActive(StateNames.NormalMovement)) hero.stateMachine.TransitionTo(StateNames.FlyMode);
    }

    static bool MayFly(PlayerControllerCustom hero) => hero != null && !hero.IsDead && hero.Object.ActiveInHierarchy && hero.CanEnterFlyMode;
}
