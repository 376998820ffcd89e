/// Points at a fight's last foes when they keep out of it: who overlooks them believes that the fight hangs.
public class PointsAtIdlers : Behaviour
{
    const float Patience = 8;                       // seconds without a blow, given or taken
    const float Overhead = 9;                       // units over their feet

    [Needed] public FightEndSwitchCondition fight;
    public HereSign[] signs = [];                   // with more foes than these there is enough to do

    readonly List<CustomBehavior> left = [];
    readonly Dictionary<CustomBehavior, float> busyAt = [];      // on the game's clock

    public override void OnFrame()
    {
        FindThoseLeft();
        for (int i = 0; i < signs.Length; i++)
        {
            if (left.Count <= signs.Length && i < left.Count && IsIdle(left[i])) signs[i].PointAt(left[i].GetRigidPosition() + Footing.Up * Overhead);
            else signs[i].Hide();
        }
    }

    // Slugs don't fight: they are looked for once nobody else has fallen for a while.
    void FindThoseLeft()
    {
        int before = left.Count;
        left.Clear();
        foreach (var foe in fight.Foes)
            if (foe != null && foe.Get<CustomBehavior>().Is(out var body) && !body.IsDead && !(body is AI2DController led && led.GetIsControlled())) left.Add(body);
        if (left.Count == 0) busyAt.Clear();
        foreach (var foe in left)
        {
            bool isBusy = foe is AI2DController { enemyFight: var blows } ? blows.IsStriking || blows.IsBeingHit : left.Count != before;
            if (isBusy || !busyAt.ContainsKey(foe)) busyAt[foe] = Clock.Now;
        }
    }

    bool IsIdle(CustomBehavior foe) => Clock.Now - busyAt[foe] > Patience;
}
