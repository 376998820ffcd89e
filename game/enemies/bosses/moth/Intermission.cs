/// Between two acts the curtain falls. The boss rests in front of it, and his lamps draw in the lights of beaten heroes: for each light swallowed, one more
/// stagehand joins the next act.
/// Then the house lights go on, all heroes are back, and the fight goes on.
public class Intermission : Activable
{
    [Needed] public BossFight fight;
    public Activable[] activeDuring = [];                               // the curtain, and the rule by which the boss's lamps attract souls
    public float duration = 8;                                          // seconds
    [RaskoToTavikLib.StateName] public string restState, resumeState;   // the boss's state during the interval, and after it
    public string clip = "";                                            // the boss's clip during the interval
    [FxName] public string vanishFx = "", light = "";

    Routine intermission;

    public override void Activate()
    {
        if (!intermission.IsRunning && fight.Boss is AI2DController) intermission = Run(PlayIntermission(fight.Boss as AI2DController));
    }

    IEnumerator<Wait> PlayIntermission(AI2DController he)
    {
        int lostBefore = CountLostSouls();
        RemoveFoes(he);
        he.stateMachine.TransitionTo(restState);
        FxSpawner.SpawnFx(vanishFx, he, null);
        he.SetPosition(Transform.Position);
        FxSpawner.SpawnFx(vanishFx, he, null);
        SetAll(activeDuring, true);
        he.enemyFight.HoldsBack = true;                         // he doesn't strike, even if he is struck
        for (float time = 0; time < duration; time += Clock.Delta)
        {
            if (!he.IsAnimatorStateWithNameActive(clip)) he.AnimatorPlay(clip);        // he may still be landing, or ruffled by a blow
            yield return Wait.NextFrame;
        }
        int swallowed = CountLostSouls() - lostBefore;
        SetAll(activeDuring, false);
        he.enemyFight.HoldsBack = false;
        PlayerNetSpawner.ResurectEveryOne(Transform.Position.Flat());
        FxSpawner.SpawnFx(light, Transform.Position, null);
        he.stateMachine.TransitionTo(resumeState);
        fight.EnterNextStep();
        if (he.GetBelow<CallsHands>().Is(out var hands)) hands.SpawnHands(swallowed);
    }

    // Counts the lights that nobody can fetch any more.
    static int CountLostSouls()
    {
        int lost = 0;
        foreach (var soul in PlayerNetSpawner.DeadSouls)
            if (!soul.CanBeRevived) lost++;
        return lost;
    }

    // Sends all other foes away: nobody fights in an interval.
    void RemoveFoes(AI2DController he)
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var foe in manager.GetAllEnemies(true))
        {
            if (foe == he.Object || !foe.Get<AI2DController>().Is(out var hand) || hand.IsDead) continue;
            FxSpawner.SpawnFx(vanishFx, hand, null);
            hand.Death(null);
        }
    }

    public override void OnDisabled() => SetAll(activeDuring, false);
}
