namespace Brondelix.Engine;

/// Reads the devices once a frame, and passes the presses on to the next physics step.
internal sealed class InputSystem : EngineSystem
{
    public override void SampleInput()
    {
        Input.SampleFingers();
        TouchControl.ReadAllTouches();
        foreach (var device in Input.Devices) device.Sample();
        Input.RaiseDevicesRead();
        Input.AssignSparePads();
        foreach (var player in Input.Players) player.Sample();
        BindingListener.PollAll();
        foreach (var device in Input.Devices) device.ClearTaps();
    }

    public override void BeforeStep()
    {
        foreach (var device in Input.Devices) device.Step();
        foreach (var player in Input.Players) player.Step();
    }
}
