/// Lets a hero's light set off a switch by shooting right beside it, in any direction: shots from so near would fly past.
public class TouchedByLights : Behaviour, IChecked
{
    public CollisionSwitchCondition shotCondition;

    Collider zone;

    public IEnumerable<Mistake> Mistakes() => this.Needs<Collider>();

    public override void OnWake() => zone = Get<Collider>();

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero is PlayerControllerCustom own && own.underworldSoul.Is(out var light) && light.lastTimeShoot < Clock.Delta && zone.Contains(light.Transform.Position.Flat())) shotCondition.ReportTouch();
    }
}
