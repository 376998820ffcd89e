namespace ScriptActions;

/// A jingle, and all heroes cheer, each as soon as he stands.
public class EndOfFight : OneShotAction
{
    const string Cheer = "EndOfFight";
    const float MostOfIt = 0.9f;                                // of the motion: then they go on

    protected override void Act()
    {
        Audio.Fire(GlobalGameParam.singleton.endOfFightSoundEvent);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetIsPlayer() && hero.Animator != null && hero.Animator.HasState(Cheer)) hero.Run(CheerOnTheGround(hero));
    }

    // On himself: who goes away or changes his form stops, and isn't left a puppet. The last blow is carried through first.
    static IEnumerator<Wait> CheerOnTheGround(Custom2DController hero)
    {
        while (!hero.IsDead && !(hero.IsGrounded && hero.stateMachine.IsStateActive(StateNames.NormalMovement))) yield return Wait.NextFrame;
        if (!hero.IsDead) yield return Wait.For(PlayerState_Puppet.Show(hero, Cheer, MostOfIt));
    }
}
