/// A swaying lamp that sends a beam while the hero beside it holds the beam's button, but no longer than the beam's `maxDuration`.
public class BeamLamp : Behaviour
{
    const float AheadAngle = 90, SweepAngle = 9, SweepSpeed = 2.5f; // degrees, degrees, radians a second

    public LaserWithInput laser;                        // the template of the beam
    public Transform lens;
    public float reach = 10;                            // units

    public override void OnFrame()
    {
        lens.Angle = AheadAngle + SweepAngle * (float.Sin(SweepSpeed * Clock.Now) - 0.5f);
        if (!YardGuide.HeroNear(Transform, reach).Is(out var hero) || hero.PlayerInput?.Pressed(laser.actionNeeded) != true) return;
        var beam = PrefabPool.Instantiate(laser.Object, lens.Position, Quaternion.Identity);
        var held = beam.Get<LaserWithInput>();
        (held.player, held.angleFollow, held.throwLaser.currentAngle) = (hero, lens, lens.Angle + held.rotOffset);
        beam.GetBelow<DamageTrigger>().Owner = hero;
    }
}
