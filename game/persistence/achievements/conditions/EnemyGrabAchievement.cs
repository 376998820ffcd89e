/// It is asked twice within a short time.
public class EnemyGrabAchievement : Achievement
{
    public float timerValueToUnlock = 10;       // real seconds

    double timeFirstCall;
    bool IsSet;

    public override bool CheckIsCompleted()
    {
        if (IsSet && Clock.Real - timeFirstCall <= timerValueToUnlock) return true;
        (timeFirstCall, IsSet) = (Clock.Real, true);
        return false;
    }
}
