/// A point for the camera to look at.
public class CameraTargetEditor : Behaviour;
