// later: what differs on wide and narrow screens.
public class CameraRatioChange : Behaviour;
