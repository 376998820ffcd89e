using Tavik.Visual;

/// Lets a fruit lie still while nobody sees it, once it is where it grows.
public class LiesUnseen : RestsUnseen
{
    GrowsWhereItLay growth;

    public override void OnWake() => growth = Get<GrowsWhereItLay>();

    protected override bool IsStill => base.IsStill && growth.IsAtHome;
}
