/// How fast a hero gets past one kind of obstacle.
// later: the kind.
public class MovementRatioPerObstacleType
{
    public float ratioX = 1, ratioY = 1;
}
