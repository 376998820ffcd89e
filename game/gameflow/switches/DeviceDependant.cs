/// Switches its object on or off, or destroys it, depending on the device on which the game runs.
public class DeviceDependant : Behaviour
{
    public enum DeviceDependantAction { disable = 0, enable = 1, destroy = 2 }
    public enum DeviceDependantContidion { In = 0, Out = 1 }

    public DeviceDependantAction action;
    public DeviceDependantContidion condition;
    public Platform[] platforms = [];

    public override void OnWake()
    {
        bool isListed = Array.IndexOf(platforms, App.Platform) >= 0;
        if (condition != (isListed ? DeviceDependantContidion.In : DeviceDependantContidion.Out)) return;
        if (action == DeviceDependantAction.destroy) TavikGameObject.Destroy(Object);
        else Object.Active = action == DeviceDependantAction.enable;
    }
}
