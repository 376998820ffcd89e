/// Keeps a part of the HUD over something in the level.
public class MoveInFrontOfUICamera : Behaviour
{
    public Transform worldPosition, toMove;
    public bool moveZ;

    static Camera UiCamera => PlayerUI.Current != null ? PlayerUI.Current.uiCamera : null;

    public override void OnLateFrame()
    {
        if (toMove == null || worldPosition == null || UiCamera == null || !PlayerCamera.singleton.Is(out var rig) || rig.cameraCompPlayground == null) return;
        var point = UiCamera.ViewToWorld(rig.cameraCompPlayground.WorldToView(worldPosition.Position));
        toMove.Position = moveZ ? point : point with { Z = toMove.Position.Z };
    }

    /// Where the HUD's camera sees a point of the level. Its z stays.
    public static Vector3 GetUIPos(Vector3 worldPos)
    {
        if (UiCamera == null || !PlayerCamera.singleton.Is(out var rig) || rig.cameraComp == null) return worldPos;
        return UiCamera.ViewToWorld(rig.cameraComp.WorldToView(worldPos)) with { Z = worldPos.Z };
    }
}
