/// How far and how high an animation clip carries a hero over one kind of obstacle.
public class MovementRatioPerObstacleType
{
    public ObstacleSize_AnimType type;
    public float ratioX = 1, ratioY = 1;
}
