/// Marks a camera that must sort transparent things by z alone, however it is turned. It changes nothing, because all cameras do that.
public class CameraTransparencyMode : Behaviour;
