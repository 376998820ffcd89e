using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Brondelix.Desktop;
using SDL;
using static SDL.SDL3;

/// Tests the code that reads real pads. The pads in these tests are simulated by the SDL library.
public sealed unsafe class RealPads : GameTest
{
    static (ushort, ushort) rumble;
    readonly Devices devices;

    public RealPads()
    {
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1"u8);
        devices = new Devices();
        Listen();
    }

    public override void Dispose()
    {
        devices.Dispose();
        base.Dispose();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Rumbles(nint pad, ushort heavy, ushort light)
    {
        rumble = (heavy, light);
        return true;
    }

    static SDL_JoystickID Plug(string name)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0"))
        {
            var pad = new SDL_VirtualJoystickDesc
            {
                version = (uint)sizeof(SDL_VirtualJoystickDesc),
                type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
                naxes = 6,
                nbuttons = 15,
                name = text,
                Rumble = &Rumbles,
            };
            return SDL_AttachVirtualJoystick(&pad);
        }
    }

    void Listen()
    {
        SDL_UpdateJoysticks();
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) devices.HandleEvent(happened);
        GameLoop.RunFrame(0.02);
    }

    [Fact]
    public void APadMovesRumblesLeavesAndReturns()
    {
        int before = Input.Pads.Count;
        var id = Plug("Orchard Pad");
        Listen();
        Assert.Equal(before + 1, Input.Pads.Count);
        var pad = Input.Pads[^1];
        Assert.Equal(("Orchard Pad", true, false), (pad.Name, pad.HasRumble, pad.HasTriggerMotors));
        var owner = pad.Owner!;

        var hardware = SDL_GetJoystickFromID(id);
        SDL_SetJoystickVirtualAxis(hardware, 0, short.MinValue);
        SDL_SetJoystickVirtualAxis(hardware, 1, short.MinValue);
        SDL_SetJoystickVirtualButton(hardware, 0, true);
        Listen();
        Assert.Equal((-1, 1, true), (owner.Axis(ActionId.Move_Horizontal), owner.Axis(ActionId.Move_Vertical), owner.Pressed(ActionId.Jump)));

        pad.SetMotors(1);
        Assert.Equal((ushort.MaxValue, ushort.MaxValue), rumble);
        pad.StopMotors();
        Assert.Equal((0, 0), rumble);

        SDL_DetachVirtualJoystick(id);
        Listen();
        Assert.Equal((before, 0), (Input.Pads.Count, owner.Axis(ActionId.Move_Horizontal)));

        id = Plug("Orchard Pad");
        Listen();
        Assert.Equal((pad.Id, owner), (Input.Pads[^1].Id, Input.Pads[^1].Owner));
        SDL_DetachVirtualJoystick(id);
    }
}
