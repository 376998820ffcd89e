/// Between two acts the curtain falls. He rests before it, and his lamps draw in the lights of the beaten: each that they swallow sends one more who works for him into the next act.
/// Then the house lights go on, everybody is back, and the fight goes on.
public class Interval : Activable, IFxReferences
{
    [Needed] public BossFight fight;
    public Activable[] during = [];                             // the curtain, and the rule that draws them in
    public float lasts = 8;                                     // seconds
    [RaskoToTavikLib.StateName] public string rests, goesOn;    // what he does meanwhile, and then
    public string clip = "";                                    // which he plays all the while
    [FxName] public string gone = "", light = "";

    Routine passing;

    public List<string> FxReferences => [gone, light];

    public override void Activate()
    {
        if (!passing.IsRunning && fight.Boss is AI2DController) passing = Run(Pass(fight.Boss as AI2DController));
    }

    IEnumerator<Wait> Pass(AI2DController he)
    {
        int lostBefore = Lost();
        SendHome(he);
        he.stateMachine.TransitionTo(rests);
        FxSpawner.SpawnFx(gone, he, null);
        he.SetPosition(Transform.Position);
        FxSpawner.SpawnFx(gone, he, null);
        SetAll(during, true);
        he.enemyFight.HoldsBack = true;                         // whatever he is struck with
        for (float time = 0; time < lasts; time += Clock.Delta)
        {
            if (!he.IsAnimatorStateWithNameActive(clip)) he.AnimatorPlay(clip);        // he lands first, or is still ruffled
            yield return Wait.NextFrame;
        }
        int swallowed = Lost() - lostBefore;
        SetAll(during, false);
        he.enemyFight.HoldsBack = false;
        PlayerNetSpawner.ResurectEveryOne(Transform.Position.Flat());
        FxSpawner.SpawnFx(light, Transform.Position, null);
        he.stateMachine.TransitionTo(goesOn);
        fight.GoOn();
        if (he.GetBelow<CallsHands>().Is(out var hands)) hands.Call(swallowed);
    }

    // Lights that nobody can fetch any more.
    static int Lost()
    {
        int lost = 0;
        foreach (var soul in PlayerNetSpawner.DeadSouls)
            if (!soul.CanBeRevived) lost++;
        return lost;
    }

    // Nobody fights in an interval.
    void SendHome(AI2DController he)
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var foe in manager.GetAllEnemies(true))
        {
            if (foe == he.Object || !foe.Get<AI2DController>().Is(out var hand) || hand.IsDead) continue;
            FxSpawner.SpawnFx(gone, hand, null);
            hand.Death(null);
        }
    }

    public override void OnDisabled() => SetAll(during, false);
}
