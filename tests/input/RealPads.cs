using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Brondelix.Content;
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

    static SDL_JoystickID Plug(string name, ushort vendor = 0, ushort product = 0)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0"))
        {
            var pad = new SDL_VirtualJoystickDesc
            {
                version = (uint)sizeof(SDL_VirtualJoystickDesc),
                type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
                vendor_id = vendor,
                product_id = product,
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

    [Theory]
    [InlineData(0, 0, "a b x y trigger-right view"), InlineData(0x45E, 0x28E, "a b x y trigger-right view")]
    [InlineData(0x54C, 0xCE6, "cross circle square triangle r2 create"), InlineData(0x57E, 0x2009, "b a y x zr minus")]
    [InlineData(0x57E, 0x337, "a x b y trigger-right view"), InlineData(0x57E, 0x2007, "a x b y trigger-right view")]
    public void PlayersSeeWhatIsPrintedOnTheirPad(ushort vendor, ushort product, string signs)
    {
        new SceneObject().With<InputVisual>(ButtonGlyphs.SetUp);
        var id = Plug("Pad", vendor, product);
        Listen();
        var player = Input.Pads[^1].Owner;
        int[] actions = [ActionId.Jump, ActionId.Grab, ActionId.Attack, ActionId.Heavy_Attack, ActionId.PowerUp, ActionId.Select];
        Assert.Equal(signs.Split(' '), actions.Select(action =>
        {
            InputVisual.GetGlyph(out var glyph, player, action, false, default, true);
            return glyph.img.Name["glyphs/pad-".Length..];
        }));
        SDL_DetachVirtualJoystick(id);
    }
}
