/// Marks the camera that shows the wind.
public class WindCamera : Behaviour;
