/// Brings back every beaten hero, and gives all their life back.
public class ResurectEveryOneActivable : Activable
{
    public override void Activate() => PlayerNetSpawner.ResurectEveryOne(Transform.Position.Flat());
}
