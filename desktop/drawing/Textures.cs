using System.Diagnostics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// The graphics card's copies of textures and pictures. After textures have been read from files, a few of their copies are made in each frame.
/// Any other copy is made when it is first drawn.
sealed unsafe class Textures
{
    struct Copy
    {
        public uint Texture, Framebuffer;           // `Framebuffer`: only for a picture that can be drawn into
        public int LastSeenFrame;                   // frame in which a transient texture, such as a menu's, was last drawn
        public WeakReference<Texture>? Owner;
        public TextureWrap Wrap;
        public bool Smooth, IsAtWindowSize;         // `IsAtWindowSize`: drawn with as many pixels as the window has, as menus are
    }

    const int UnitCount = 16;
    const int SmallArea = 256 * 256;                // pixels; smaller textures aren't reduced
    const int HalfSizeHeight = 768;                 // rows of the largest window for which half the artwork's size is fine enough; many small laptops have it
    const int FramesUntilDropped = 300;             // frames after which an unseen transient texture is dropped
    const double MaxUploadTime = 0.004;             // seconds that uploads may take in a frame; after that, the next texture waits for the next frame

    readonly GL gl;
    readonly TextureUnpacker unpacking;
    readonly List<Copy> copies = new();
    readonly Stack<int> freeIndices = new();
    readonly uint[] bound = new uint[UnitCount];
    Texture? white, transparent;
    int lastDrop;                                   // frame in which transient textures were last dropped
    (int quality, int picture, int window) skipped; // how many of the finest mipmap levels to leave out: for the quality setting; for the cameras' picture; for the window

    /// Whether textures are now drawn straight to the window, not to the cameras' picture, which can be smaller.
    public bool DrawsAtWindowSize;

    public Textures(GL gl) => (this.gl, unpacking) = (gl, new(SkippedMipLevelsOf));

    /// The shader whose textures are bound now.
    public ShaderProgram? BoundProgram;

    public bool AreBoundFor(ShaderProgram program) => BoundProgram == program;

    public bool ArePrepared => unpacking.IsEmpty;

    public void Prepare(Texture texture)
    {
        AdaptSizesToScreen();
        unpacking.Add(texture);
    }

    /// Uploads unpacked textures in each frame, until `MaxUploadTime` has passed.
    /// If `Clock.IsStepped` is on, as in tests, uploads all of them, however long that takes.
    public void UploadUnpacked()
    {
        long start = Stopwatch.GetTimestamp();
        while (unpacking.Next(waits: Clock.IsStepped) is { } texture)
        {
            CreateGpuCopy(texture);
            if (!Clock.IsStepped && Stopwatch.GetElapsedTime(start).TotalSeconds > MaxUploadTime) return;
        }
    }

    static Texture Plain(ref Texture? texture, byte cover)
    {
        if (texture != null) return texture;
        texture = new Texture(1, 1) { Name = "Plain" };
        texture.Write(0, 0, 1, 1, [cover, cover, cover, cover]);
        return texture;
    }

    public void Bind(int unit, Texture? texture)
    {
        if (texture == null) texture = Plain(ref white, 255);
        else if (texture.PainterIndex < 0 && IsStillUnpacking(texture)) texture = Plain(ref transparent, 0);
        if (texture.PainterIndex < 0) CreateGpuCopy(texture);
        else if (texture.DirtyArea.Width > 0) Refresh(texture);
        var copy = copies[texture.PainterIndex];
        if (copy.Wrap != texture.wrap || copy.Smooth != texture.isFiltered) SetSampling(texture);
        if (DrawsAtWindowSize && !copy.IsAtWindowSize) MarkAtWindowSize(texture);
        if (texture.isTransient) CollectionsMarshal.AsSpan(copies)[texture.PainterIndex].LastSeenFrame = Clock.Frame;
        BindId(unit, copy.Texture);
    }

    // Whether a texture can't be drawn yet, because another thread is still unpacking it.
    // For transient textures, that work starts only here. If `Clock.IsStepped` is on, they are unpacked at once instead, and drawn without delay.
    bool IsStillUnpacking(Texture texture)
    {
        if (texture.isTransient && !Clock.IsStepped && !unpacking.Holds(texture)) unpacking.Add(texture);
        return (texture.isTransient || Loading.HidesScene) && unpacking.Holds(texture);
    }

    /// Drops transient textures that haven't been seen for a while.
    public void DropTransient()
    {
        if (Clock.Frame - lastDrop < FramesUntilDropped) return;
        lastDrop = Clock.Frame;
        for (int i = 0; i < copies.Count; i++)
            if (copies[i].Owner is { } owner && owner.TryGetTarget(out var texture) && texture.isTransient && Clock.Frame - copies[i].LastSeenFrame > FramesUntilDropped) Free(texture);
    }

    // Notes that the texture is drawn at the window's size, and loads it again if it lacks details that show at that size.
    void MarkAtWindowSize(Texture texture)
    {
        CollectionsMarshal.AsSpan(copies)[texture.PainterIndex].IsAtWindowSize = true;
        if (skipped.picture != skipped.window && IsReducible(texture)) unpacking.Add(texture);
    }

    bool IsReducible(Texture texture) => texture.hasMipmaps && texture.IsPacked && !unpacking.Holds(texture);

    // Textures are edited in the last texture unit, so that the other units keep theirs.
    void BindForEditing(uint id)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + UnitCount - 1);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    void BindId(int unit, uint id)
    {
        if (bound[unit] == id) return;
        bound[unit] = id;
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    /// Everything drawn from now on goes into this picture.
    public void DrawInto(Picture picture)
    {
        if (picture.PainterIndex < 0) CreateGpuCopy(picture);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, copies[picture.PainterIndex].Framebuffer);
    }

    void CreateGpuCopy(Texture texture)
    {
        using var unpacked = texture.IsPacked ? unpacking.TakeUnpacked(texture) : null;
        if (unpacked is { IsDamaged: true })
        {
            Log.Error("The texture {0} is damaged", texture.Name);
            if (texture.PainterIndex >= 0) return;  // the copy that is there stays in use
        }
        var copy = new Copy { Texture = gl.GenTexture(), Owner = new(texture), IsAtWindowSize = DrawsAtWindowSize || texture.PainterIndex >= 0 && copies[texture.PainterIndex].IsAtWindowSize };
        BindForEditing(copy.Texture);
        if (texture is Picture picture) copy.Framebuffer = MakeFramebuffer(picture, copy.Texture);
        else if (unpacked is not null) Upload(unpacked);
        else UploadWhole(texture);
        texture.ReleasePackedImage();
        texture.DirtyArea = default;

        if (texture.PainterIndex >= 0) Drop(texture.PainterIndex);
        if (!freeIndices.TryPop(out int at))
        {
            at = copies.Count;
            copies.Add(default);
        }
        copies[at] = copy;
        (texture.PainterIndex, texture.PainterCache) = (at, this);
        SetSampling(texture);
    }

    // Makes the memory for a new picture, which starts transparent. Afterwards, drawing goes on in the same picture as before the call.
    uint MakeFramebuffer(Picture picture, uint id)
    {
        var (inside, kind) = picture.HasHalfFloats ? (InternalFormat.Rgba16f, PixelType.HalfFloat) : (InternalFormat.Rgba8, PixelType.UnsignedByte);
        gl.TexImage2D(TextureTarget.Texture2D, 0, inside, (uint)picture.Width, (uint)picture.Height, 0, PixelFormat.Rgba, kind, null);
        uint frame = gl.GenFramebuffer(), inUse = (uint)gl.GetInteger(GetPName.DrawFramebufferBinding);
        bool isCut = gl.IsEnabled(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, id, 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        if (isCut) gl.Enable(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, inUse);
        if (picture.hasMipmaps) gl.GenerateMipmap(TextureTarget.Texture2D);
        return frame;
    }

    void Upload(UnpackedTexture unpacked)
    {
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, unpacked.MipLevels.Count - 1);   // without this, the driver would reserve twice the memory for the texture
        foreach (var (number, level) in unpacked.MipLevels.Index())
            gl.TexImage2D(TextureTarget.Texture2D, number, InternalFormat.Rgba8, (uint)level.Width, (uint)level.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)level.GetPixels());
    }

    // Returns how many mipmap levels are left out for this texture, counted from the finest one.
    int SkippedMipLevelsOf(Texture texture)
    {
        if (!texture.hasMipmaps) return 0;
        bool isOverScreen = DrawsAtWindowSize && texture.PainterIndex < 0 || texture.PainterIndex >= 0 && copies[texture.PainterIndex].IsAtWindowSize;
        int tooFine = texture.isShownEnlarged || texture.Width * texture.Height < SmallArea ? 0 : isOverScreen ? skipped.window : skipped.picture;
        return Math.Min(skipped.quality + tooFine, BitOperations.Log2((uint)Math.Max(texture.Width, texture.Height)));
    }

    void UploadWhole(Texture texture)
    {
        gl.TexImage2D(TextureTarget.Texture2D, 0, texture.IsAlphaOnly ? InternalFormat.R8 : InternalFormat.Rgba8, (uint)texture.Width, (uint)texture.Height, 0, FormatOf(texture), PixelType.UnsignedByte, null);
        if (texture.IsAlphaOnly) gl.TexParameter(TextureTarget.Texture2D, GLEnum.TextureSwizzleRgba, [(int)GLEnum.Red, (int)GLEnum.Red, (int)GLEnum.Red, (int)GLEnum.Red]);
        UploadRows(texture, 0, texture.Height);
    }

    static PixelFormat FormatOf(Texture texture) => texture.IsAlphaOnly ? PixelFormat.Red : PixelFormat.Rgba;

    // The graphics card wants the lowest row first. So the order of the rows is reversed for the upload, and then back again.
    void UploadRows(Texture texture, int top, int count)
    {
        int length = texture.Width * texture.BytesPerPixel;
        var rows = texture.Pixels.AsSpan(top * length, count * length);
        UnpackedTexture.FlipRows(rows, length);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        fixed (byte* data = rows)
            gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, texture.Height - top - count, (uint)texture.Width, (uint)count, FormatOf(texture), PixelType.UnsignedByte, data);
        UnpackedTexture.FlipRows(rows, length);
        if (texture.hasMipmaps) gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    void Refresh(Texture texture)
    {
        BindForEditing(copies[texture.PainterIndex].Texture);
        UploadRows(texture, (int)texture.DirtyArea.Y, (int)texture.DirtyArea.Height);
        texture.DirtyArea = default;
    }

    /// Writes all pixels of a picture, the lowest row first.
    public void Write(Picture picture, nint pixels)
    {
        if (picture.PainterIndex < 0) CreateGpuCopy(picture);
        BindForEditing(copies[picture.PainterIndex].Texture);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, (uint)picture.Width, (uint)picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)pixels);
    }

    void SetSampling(Texture texture)
    {
        ref var copy = ref CollectionsMarshal.AsSpan(copies)[texture.PainterIndex];
        (copy.Wrap, copy.Smooth) = (texture.wrap, texture.isFiltered);
        BindForEditing(copy.Texture);
        var enlarged = texture.isFiltered ? GLEnum.Linear : GLEnum.Nearest;
        Set(TextureParameterName.TextureMagFilter, enlarged);
        Set(TextureParameterName.TextureMinFilter, texture.hasMipmaps ? GLEnum.LinearMipmapLinear : enlarged);
        var wrap = texture.wrap switch { TextureWrap.Repeat => GLEnum.Repeat, TextureWrap.Mirror => GLEnum.MirroredRepeat, _ => GLEnum.ClampToEdge };
        Set(TextureParameterName.TextureWrapS, wrap);
        Set(TextureParameterName.TextureWrapT, wrap);
        void Set(TextureParameterName name, GLEnum value) => gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
    }

    static (int quality, int picture, int window) MipLevelsToSkip => (Math.Max(Screen.TextureReductionLevel - 1, 0), MipLevelsTooFineFor(Screen.Height * Screen.RenderScale), MipLevelsTooFineFor(Screen.Height));

    static int MipLevelsTooFineFor(float height) => Math.Max((int)MathF.Log2(HalfSizeHeight * 2 / height), 0);

    /// When the quality, the picture or the window has changed, the textures that are already there are made again.
    public void AdaptSizesToScreen()
    {
        if (skipped == MipLevelsToSkip) return;
        skipped = MipLevelsToSkip;
        foreach (var copy in copies)
            if (copy.Owner is not null && copy.Owner.TryGetTarget(out var texture) && IsReducible(texture)) unpacking.Add(texture);
    }

    public void Free(Texture texture)
    {
        if (unpacking.Holds(texture)) unpacking.Forget(texture);
        if (texture.PainterIndex < 0 || texture.PainterCache != this) return;
        Drop(texture.PainterIndex);
        texture.PainterIndex = -1;
    }

    void Drop(int at)
    {
        var copy = copies[at];
        for (int unit = 0; unit < UnitCount; unit++)
            if (bound[unit] == copy.Texture) bound[unit] = 0;
        BoundProgram = null;
        gl.DeleteTexture(copy.Texture);
        if (copy.Framebuffer != 0) gl.DeleteFramebuffer(copy.Framebuffer);
        copies[at] = default;
        freeIndices.Push(at);
    }
}
