/// Keeps an effect on the wall that a character touches, at the character's height.
public class FollowWall : Behaviour
{
    public Vector3 offset;

    Custom2DController controller;
    WallCheck front, back;
    float startingX;

    public Custom2DController toFollow
    {
        get => controller;
        set
        {
            Enabled = true;
            (controller, startingX) = (value, value.Transform.Position.X);
            foreach (var wall in value.Wallchecks)
            {
                if (wall.isFront) front = wall;
                else back = wall;
                Transform.Position = wall.hitPosition.WithZ(0);
            }
        }
    }

    public override void OnPhysicsStep()
    {
        if (controller == null || front == null || back == null)
        {
            Enabled = false;
            return;
        }
        var character = controller.Transform.Position;
        float wall = (controller.WallFront ? front : back).hitPosition.X;
        Transform.Position = new Vector3(character.X - startingX + wall, character.Y, 0) + offset;
    }
}
