/// Points at the last foes of a fight if they keep out of it. Players who overlook them may think that the game is stuck.
public class PointsAtIdlers : Behaviour
{
    const float IdleTime = 8;                       // seconds without striking or being hit after which a foe counts as idle
    const float SignHeight = 9;                     // units above a foe's feet

    [Needed] public FightEndSwitchCondition fight;
    public HoppingArrow[] signs = [];               // if more foes than signs are left, nobody is pointed at

    readonly List<CustomBehavior> left = [];
    readonly Dictionary<CustomBehavior, float> lastFoughtAt = []; // game time at which each foe last took part in the fight

    public override void OnFrame()
    {
        FindRemainingFoes();
        for (int i = 0; i < signs.Length; i++)
        {
            if (left.Count <= signs.Length && i < left.Count && IsIdle(left[i])) signs[i].PointAt(left[i].GetRigidPosition() + Footing.Up * SignHeight);
            else signs[i].Hide();
        }
    }

    // Slugs never strike, so they count as idle once the number of foes hasn't changed for a while.
    void FindRemainingFoes()
    {
        int before = left.Count;
        left.Clear();
        foreach (var foe in fight.Foes)
            if (foe != null && foe.Get<CustomBehavior>().Is(out var body) && !body.IsDead && !(body is AI2DController led && led.GetIsControlled())) left.Add(body);
        if (left.Count == 0) lastFoughtAt.Clear();
        foreach (var foe in left)
        {
            bool isBusy = foe is AI2DController { enemyFight: var blows } ? blows.IsStriking || blows.IsBeingHit : left.Count != before;
            if (isBusy || !lastFoughtAt.ContainsKey(foe)) lastFoughtAt[foe] = Clock.Now;
        }
    }

    bool IsIdle(CustomBehavior foe) => Clock.Now - lastFoughtAt[foe] > IdleTime;
}
