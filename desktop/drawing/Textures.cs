using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brondelix.Desktop;

/// The graphics card's copies of textures and pictures, made when first drawn.
sealed unsafe class Textures(GL gl)
{
    struct Copy
    {
        public uint Texture, Frame;                 // frame: set for pictures, which can be drawn into
        public WeakReference<Texture>? Owner;
        public TextureWrap Wrap;
        public bool Smooth;
    }

    const int Units = 16;
    readonly List<Copy> copies = new();
    readonly Stack<int> gaps = new();
    readonly uint[] bound = new uint[Units];
    Texture? white;
    int quality;

    /// The shader whose textures are in place.
    public ShaderProgram? BoundFor;

    public bool AreBoundFor(ShaderProgram program) => BoundFor == program;

    Texture White
    {
        get
        {
            if (white != null) return white;
            white = new Texture(1, 1) { Name = "White" };
            white.Write(0, 0, 1, 1, [255, 255, 255, 255]);
            return white;
        }
    }

    public void Bind(int unit, Texture? texture)
    {
        if (texture == null) texture = White;
        if (texture.Kept < 0) Make(texture);
        else if (texture.Dirty.Width > 0) Refresh(texture);
        var copy = copies[texture.Kept];
        if (copy.Wrap != texture.wrap || copy.Smooth != texture.smooth) SetSampling(texture);
        BindId(unit, copy.Texture);
    }

    // The last unit is for work on textures: what the others hold stays in place.
    void Edit(uint id)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + Units - 1);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    void BindId(int unit, uint id)
    {
        if (bound[unit] == id) return;
        bound[unit] = id;
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    /// What is drawn from now on goes into the picture.
    public void DrawInto(Picture picture)
    {
        if (picture.Kept < 0) Make(picture);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, copies[picture.Kept].Frame);
    }

    void Make(Texture texture)
    {
        var copy = new Copy { Texture = gl.GenTexture(), Owner = new(texture) };
        Edit(copy.Texture);
        if (texture is Picture picture) copy.Frame = MakeFrame(picture, copy.Texture);
        else
        {
            var pixels = texture.Pixels ?? Unpack(texture);
            Upload(texture, pixels, 0, texture.Height, true);
        }
        if (texture.mipmaps) gl.GenerateMipmap(TextureTarget.Texture2D);
        texture.Dirty = default;

        if (!gaps.TryPop(out int at))
        {
            at = copies.Count;
            copies.Add(default);
        }
        copies[at] = copy;
        texture.Kept = at;
        SetSampling(texture);
    }

    // It begins clear. Making one while another is drawn into leaves that one in use.
    uint MakeFrame(Picture picture, uint id)
    {
        var (inside, kind) = picture.HalfFloats ? (InternalFormat.Rgba16f, PixelType.HalfFloat) : (InternalFormat.Rgba8, PixelType.UnsignedByte);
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
        return frame;
    }

    static byte[] Unpack(Texture texture)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var codec = SKCodec.Create(new SKMemoryStream(texture.File));
        var result = codec?.GetPixels(bitmap.Info, bitmap.GetPixels());
        if (result == SKCodecResult.Success) return bitmap.GetPixelSpan().ToArray();
        Log.Error("The texture {0} is damaged", texture.Name);
        return new byte[texture.Width * texture.Height * 4];
    }

    // The card's first row is the lowest one.
    void Upload(Texture texture, byte[] pixels, int top, int rows, bool whole)
    {
        int width = texture.Width, height = texture.Height, row = width * 4;
        var turned = new byte[rows * row];
        for (int i = 0; i < rows; i++) pixels.AsSpan((top + i) * row, row).CopyTo(turned.AsSpan((rows - 1 - i) * row));
        fixed (byte* data = turned)
            if (whole) gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, data);
            else gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, height - top - rows, (uint)width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, data);
    }

    void Refresh(Texture texture)
    {
        Edit(copies[texture.Kept].Texture);
        Upload(texture, texture.Pixels!, (int)texture.Dirty.Y, (int)texture.Dirty.Height, false);
        if (texture.mipmaps) gl.GenerateMipmap(TextureTarget.Texture2D);
        texture.Dirty = default;
    }

    void SetSampling(Texture texture)
    {
        ref var copy = ref CollectionsMarshal.AsSpan(copies)[texture.Kept];
        (copy.Wrap, copy.Smooth) = (texture.wrap, texture.smooth);
        Edit(copy.Texture);
        var enlarged = texture.smooth ? GLEnum.Linear : GLEnum.Nearest;
        Set(TextureParameterName.TextureMagFilter, enlarged);
        Set(TextureParameterName.TextureMinFilter, texture.mipmaps ? GLEnum.LinearMipmapLinear : enlarged);
        var wrap = texture.wrap switch { TextureWrap.Repeat => GLEnum.Repeat, TextureWrap.Mirror => GLEnum.MirroredRepeat, _ => GLEnum.ClampToEdge };
        Set(TextureParameterName.TextureWrapS, wrap);
        Set(TextureParameterName.TextureWrapT, wrap);
        if (texture.mipmaps) Set(TextureParameterName.TextureBaseLevel, (GLEnum)FirstLevel);
        void Set(TextureParameterName name, GLEnum value) => gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
    }

    // At a lower quality a texture begins with a smaller copy of itself.
    int FirstLevel => Math.Max(quality - 1, 0);

    /// Applies a change of the quality to what is there already.
    public void FollowQuality()
    {
        if (quality == Screen.Quality) return;
        quality = Screen.Quality;
        foreach (var copy in copies)
        {
            if (copy.Owner is null || !copy.Owner.TryGetTarget(out var texture) || !texture.mipmaps) continue;
            Edit(copy.Texture);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureBaseLevel, FirstLevel);
        }
    }

    public void Free(Texture texture)
    {
        if (texture.Kept < 0) return;
        Drop(texture.Kept);
        texture.Kept = -1;
    }

    void Drop(int at)
    {
        var copy = copies[at];
        for (int unit = 0; unit < Units; unit++)
            if (bound[unit] == copy.Texture) bound[unit] = 0;
        BoundFor = null;
        gl.DeleteTexture(copy.Texture);
        if (copy.Frame != 0) gl.DeleteFramebuffer(copy.Frame);
        copies[at] = default;
        gaps.Push(at);
    }
}
