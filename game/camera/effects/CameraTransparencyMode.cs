/// Marks a camera that must sort transparent things by z alone, however it is turned. The engine draws every camera like that.
public class CameraTransparencyMode : Behaviour;
