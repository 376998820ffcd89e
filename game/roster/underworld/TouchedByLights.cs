/// Sets off a switch when a hero shoots in any direction while his light is inside this zone.
/// From so near, the shot itself could miss the switch.
public class TouchedByLights : Behaviour, IChecked
{
    public CollisionSwitchCondition shotCondition;

    Collider zone;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Collider>();

    public override void OnWake() => zone = Get<Collider>();

    public override void OnFrame()
    {
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero is PlayerControllerCustom own && own.underworldSoul.Is(out var light) && light.lastTimeShoot < Clock.Delta && zone.Contains(light.Transform.Position.Flat())) shotCondition.ReportTouch();
    }
}
