/// How far and how high a hero's clip carries him over one kind of obstacle.
public class MovementRatioPerObstacleType
{
    public ObstacleSize_AnimType type;
    public float ratioX = 1, ratioY = 1;
}
