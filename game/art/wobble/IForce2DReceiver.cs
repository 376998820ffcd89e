namespace Tavik.Visual;

/// Something that a breeze stirs.
public interface IForce2DReceiver
{
    void AddForce2D(IForce2DEmitter emitter);
}
