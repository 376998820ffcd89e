namespace Tavik.Visual;

/// A breeze that stirs what wobbles.
public interface IForce2DEmitter
{
    Vector2 GetForce(Vector2 position);
}
