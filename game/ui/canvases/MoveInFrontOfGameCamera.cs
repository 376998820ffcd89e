/// Keeps an object of the level at the spot where a part of the HUD is on the screen, so that things in the level can fly there.
public class MoveInFrontOfGameCamera : Behaviour
{
    public Transform uiPosition, toMove;
    public bool moveZ;

    public override void OnLateFrame()
    {
        if (toMove == null || uiPosition == null || !PlayerCamera.singleton.Is(out var rig) || !rig.cameraCompPlayground.Is(out var camera)) return;
        var point = camera.ScreenToWorld(uiPosition.Position with { Z = -camera.Transform.Position.Z });
        toMove.Position = moveZ ? point : point with { Z = toMove.Position.Z };
    }
}
