/// Prevents heroes from catching a corner while something blocks the place to which they would climb.
public class CornerTriggerDisabler : Behaviour
{
    // Overridden in content/things/grabs/Handholds.cs.
    public LayerMask layersToTest;
    public BoxCollider zoneToTest;                              // gives only the shape; it is switched off

    readonly Collider[] buffer = new Collider[1];

    public override void OnEnabled()
    {
        if (zoneToTest != null) zoneToTest.Enabled = false;
    }

    public bool CanUseCornerTrigger()
    {
        if (zoneToTest == null) return true;
        var middle = zoneToTest.Transform.Position.Flat() + zoneToTest.offset * zoneToTest.Transform.LocalScale.Flat();
        return Physics.OverlapBox(middle, zoneToTest.size, 0, layersToTest, buffer) == 0;
    }
}
