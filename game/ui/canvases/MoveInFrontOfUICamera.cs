/// Keeps a part of the HUD over something in the level.
public class MoveInFrontOfUICamera : Behaviour
{
    public Transform worldPosition, toMove;
    public bool moveZ;

    public override void OnLateFrame()
    {
        if (toMove == null || worldPosition == null || PlayerUI.Current == null || !PlayerCamera.singleton.Is(out var rig) || rig.cameraCompPlayground == null) return;
        var point = OnHud(rig.cameraCompPlayground.WorldToView(worldPosition.Position));
        toMove.Position = moveZ ? point : point with { Z = toMove.Position.Z };
    }

    /// Where the HUD shows what is at a point of the level. Its z stays.
    public static Vector3 GetUIPos(Vector3 worldPos)
    {
        if (PlayerUI.Current == null || !PlayerCamera.singleton.Is(out var rig) || rig.cameraComp == null) return worldPos;
        return OnHud(rig.cameraComp.WorldToView(worldPos)) with { Z = worldPos.Z };
    }

    // Without a camera of its own the HUD lies over the screen, and is measured in its pixels.
    static Vector3 OnHud(Vector3 view) =>
        PlayerUI.Current.uiCamera.Is(out var camera) ? camera.ViewToWorld(view) : (view.Flat() * Screen.Size).At(0);
}
