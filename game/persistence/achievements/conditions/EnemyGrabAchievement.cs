/// Two grabs within a short time. Check it at each grab: the second check within that time succeeds.
public class EnemyGrabAchievement : Achievement
{
    public float timerValueToUnlock = 10;       // real seconds

    double timeFirstCall;
    bool IsSet;

    public override bool CheckIsCompleted()
    {
        double elapsed = Clock.WallTime - timeFirstCall;
        if (IsSet && elapsed <= timerValueToUnlock)
        {
            Trace($" time between two grab   : {elapsed} <= {timerValueToUnlock}");
            return true;
        }
        Trace($" SetTime   : {(IsSet ? Clock.WallTime : timerValueToUnlock)}");
        (timeFirstCall, IsSet) = (Clock.WallTime, true);
        return false;
    }
}
