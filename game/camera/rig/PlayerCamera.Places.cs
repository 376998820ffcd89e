// Where the camera's layers are: objects inside one another, each of which adds its own offset.
// Invalid numbers are ignored, and so are layers that the rig doesn't have.
public partial class PlayerCamera
{
    bool HasCamera => cameraComp != null;

    public Vector3 GetPosition(bool withDezoomHandler = false) => Transform.Position;
    public Quaternion GetRotation() => Transform.Rotation;
    public void SetRotation(Quaternion rotation) => Transform.Rotation = rotation;

    public void SetPosition(Vector3 newPosition)
    {
        if (newPosition.IsValid()) Transform.Position = newPosition;
    }

    // Cutscenes and tools shift the camera by moving `toolAndCineOffsetHandler`, an object above the camera in the hierarchy.

    public Vector3 GetCinePosition() => toolAndCineOffsetHandler != null ? toolAndCineOffsetHandler.Position : Transform.Position;
    public Vector3 GetCineLocalPosition() => toolAndCineOffsetHandler != null ? toolAndCineOffsetHandler.LocalPosition : Vector3.Zero;
    public Quaternion GetCineLocalRotation() => toolAndCineOffsetHandler != null ? toolAndCineOffsetHandler.LocalRotation : Quaternion.Identity;

    public void SetCinePosition(Vector3 world)
    {
        if (toolAndCineOffsetHandler != null && world.IsValid()) toolAndCineOffsetHandler.LocalPosition = world - Transform.Position;
    }

    public void SetCineLocalPosition(Vector3 position) => SetLocal(toolAndCineOffsetHandler, position);
    public void SetCineRotation(Quaternion rotation) => SetCineLocalRotation(rotation);

    public void SetCineLocalRotation(Quaternion rotation)
    {
        if (toolAndCineOffsetHandler != null) toolAndCineOffsetHandler.LocalRotation = rotation;
    }

    void SetLocal(Transform layer, Vector3 position)
    {
        if (layer == null || !position.IsValid()) return;
        if (!CanDezoom) position.Z = MathF.Max(position.Z, layer.LocalPosition.Z);
        layer.LocalPosition = position;
    }

    // The next members read or change the camera that draws the game.

    public Vector3 GetCameraCompPosition() => HasCamera ? cameraComp.Transform.Position : Vector3.Zero;
    public Vector3 GetCameraCompLocalPosition() => HasCamera ? cameraComp.Transform.LocalPosition : Vector3.Zero;
    public Quaternion GetCameraCompRotation() => HasCamera ? cameraComp.Transform.Rotation : Quaternion.Identity;
    public Quaternion GetCameraCompLocalRotation() => HasCamera ? cameraComp.Transform.LocalRotation : Quaternion.Identity;
    public SceneObject GetCameraCompGo() => HasCamera ? cameraComp.Object : null;
    public float GetCameraCompEffectiveFieldOfView() => HasCamera ? cameraComp.fieldOfView : 60;

    public void SetCameraCompPosition(Vector3 position)
    {
        if (HasCamera && position.IsValid()) cameraComp.Transform.Position = position;
    }

    public void SetCameraCompLocalPosition(Vector3 position)
    {
        if (HasCamera && cameraCompPlayground != null) SetLocal(cameraComp.Transform, position);
    }

    public void SetCameraCompRotation(Quaternion rotation)
    {
        if (HasCamera) cameraComp.Transform.Rotation = rotation;
    }

    public void SetCameraCompLocalRotation(Quaternion rotation)
    {
        if (HasCamera) cameraComp.Transform.LocalRotation = rotation;
    }

    public void SetCameraCompEffectiveFieldOfView(float degrees)
    {
        if (HasCamera) cameraComp.fieldOfView = degrees;
    }

    public void EnableCameraComp() => SetCameraEnabled(true);
    public void DisableCameraComp() => SetCameraEnabled(false);

    void SetCameraEnabled(bool on)
    {
        if (HasCamera) cameraComp.Enabled = on;
    }
}
