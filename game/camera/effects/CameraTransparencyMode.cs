/// Marks a camera that has to lay what is see-through over each other by z alone, however it is turned. The engine draws every camera that way.
public class CameraTransparencyMode : Behaviour;
