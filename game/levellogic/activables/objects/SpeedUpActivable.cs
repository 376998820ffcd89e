/// Makes circling platforms faster while it is activated.
public class SpeedUpActivable : Activable
{
    public RotateAroundPlatform[] platforms = [];
    public float times = 3;

    public override void Activate() => MultiplySpeed(times);
    public override void Deactivate() => MultiplySpeed(1 / times);

    void MultiplySpeed(float by)
    {
        foreach (var platform in platforms) platform.rotationSpeed *= by;
    }
}
