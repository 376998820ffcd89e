/// Scales the movement of the clip that carries a hero over one kind of obstacle: `ratioX` sideways, `ratioY` upwards.
public class MovementRatioPerObstacleType
{
    public ObstacleSize_AnimType type;
    public float ratioX = 1, ratioY = 1;
}
