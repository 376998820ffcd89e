using Tavik.Visual;

/// Lets a fruit rest while it is off screen, but only in the place where it grows.
public class RestsUnseenAtHome : RestsUnseen
{
    GrowsWhereItLay growth;

    public override void OnWake() => growth = Get<GrowsWhereItLay>();

    protected override bool IsStill => base.IsStill && growth.IsAtHome;
}
