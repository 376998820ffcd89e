/// How heroes swim through the air of a zone.
public class AirMoveTriggerParam
{
    public Behaviour trigger;                   // the zone
    public float xForceRatio = 1, yForceRatio = 1;
}
