namespace ScriptActions;

/// Plays a jingle, and all heroes cheer, each as soon as he stands.
public class EndOfFight : OneShotAction
{
    const string CheerState = "EndOfFight";
    const float ShownCheerShare = 0.9f;                         // share of the cheer after which heroes may move again

    protected override void Act()
    {
        Audio.Fire(GlobalGameParam.singleton.endOfFightSoundEvent);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetIsPlayer() && hero.Animator != null && hero.Animator.HasState(CheerState)) hero.Run(CheerOnTheGround(hero));
    }

    // Runs on the hero, so that it stops if he leaves or changes his form: he can't get stuck in the cheer. He finishes his last blow first.
    static IEnumerator<Wait> CheerOnTheGround(Custom2DController hero)
    {
        while (!hero.IsDead && !(hero.IsGrounded && hero.stateMachine.IsStateActive(StateNames.NormalMovement))) yield return Wait.NextFrame;
        if (!hero.IsDead) yield return Wait.For(PlayerState_Puppet.Show(hero, CheerState, ShownCheerShare));
    }
}
