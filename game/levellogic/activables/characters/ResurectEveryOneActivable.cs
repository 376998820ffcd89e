/// Brings back every beaten hero, with full health.
public class ResurectEveryOneActivable : Activable
{
    public override void Activate() => PlayerNetSpawner.ResurectEveryOne(Transform.Position.Flat());
}
