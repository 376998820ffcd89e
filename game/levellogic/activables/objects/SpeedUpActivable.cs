/// Makes circling platforms faster while it is activated.
public class SpeedUpActivable : Activable
{
    public RotateAroundPlatform[] platforms = [];
    public float times = 3;

    public override void Activate() => Turn(times);
    public override void Deactivate() => Turn(1 / times);

    void Turn(float by)
    {
        foreach (var platform in platforms) platform.rotationSpeed *= by;
    }
}
