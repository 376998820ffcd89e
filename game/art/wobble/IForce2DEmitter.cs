namespace Tavik.Visual;

/// A breeze that stirs wobbly things.
public interface IForce2DEmitter
{
    Vector2 GetForce(Vector2 position);
}
