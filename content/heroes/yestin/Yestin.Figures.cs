/*
 * Builds Yestin's movement values anew on each read of Movement.
 */
namespace Brondelix.Content.Puppets;

public partial class Yestin
{
    public override MovementValues Movement => new(Height: 7.4f, Speed: 25.5f, Drag: 8.5f, Jump: 840, Gravity: 5.6f, Glide: 0.16f, Bounce: 816);
}
