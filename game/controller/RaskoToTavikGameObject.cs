namespace RaskoToTavikLib;

/// Binds an effect or a life bar to the character that it belongs to.
public static class RaskoToTavikGameObject
{
    static readonly List<Component> componentBuffer = new();

    /// Tells every component on and below an object which character it belongs to, parents before children.
    public static void RecursiveLink(Transform toLink, CustomBehavior myController, Vector3 offset = default)
    {
        componentBuffer.Clear();
        toLink.GetAll(componentBuffer);
        foreach (var component in componentBuffer)
        {
            if (component is INeedTransform follower)
            {
                follower.SetNeededTransform(myController.Transform);
                follower.SetOffset(offset);
            }
            if (component is BoneFollower bone) bone.CustomAnimator = AnimatorOf(myController);
            if (component is INeedController needy) needy.SetNeededControlled(myController);
        }
        foreach (var child in toLink) RecursiveLink(child, myController, offset);
    }

    static CustomAnimator AnimatorOf(CustomBehavior character) =>
        character is Custom2DController ? character.customAnimator : character.graphics.Get<CustomAnimator>();
}
