namespace Tavik.Visual;

/// The look of a place: colours over the picture, exposure, haze, cloud shadows, blur and a drifting camera. Zones, levels and menus refer to it.
/// Each part has a field that turns it on, such as `enableBlur`.
public class ArtSetting : Behaviour
{
    const int LookUpTableSide = 16;                 // steps of each colour in a look-up table

    public bool callUpdate = true;                  // set it after a change, so that the look is blended again; it switches itself off

    public bool enableLensFilter;
    public Color topColor, bottomColor;             // tint the view from its upper and its lower edge
    public bool enableHotspot;
    public Color hotspotColor;                      // a light in the air, far behind the characters

    public bool enableExposure;
    public float exposure = 1;
    public bool enableLUT;
    public Texture lutTexture;                      // a strip of squares: red to the right, green upward, blue from square to square
    public string basedOnTempTex = "";

    public bool enableSkybox;
    public float sunRadius, sunIntensity;
    public Color sunColor;
    public float x, y, z;
    public Color skyColor, horizonColor;
    public float smoothHorizon, levelHorizon;

    public bool enableShadow;
    public float shadowIntensity = 2, shadowIntensityOffset;
    public Gradient shadowGradient;                 // factors for the light, from under a cloud to under a clear sky
    public Vector2 scrollShadowSpeed;               // how far the shadows of the clouds move in a second, as a share of their texture

    public bool enableBlur;
    public float backgroundBlur = 0.1f, blurMultiplier = 1;
    public bool blurAll;                            // heroes and foes too
    public bool enableFluid2D;
    public Color colorBlendFluid2D = new(0.5f, 0.5f, 0.5f, 0);
    public float backBlurOffset, nearBackBlurOffset, foreBlurOffset, nearBlurOffset;
    public int backBlurIteration, nearBackBlurIteration, foreBlurIteration, nearBlurIteration;

    public bool enableCameraShake;
    public BrownianMotion.PositionMoveParams positionMoveParams = new() { _positionAmplitude = 0 };
    public BrownianMotion.RotationMoveParams rotationMoveParams = new();

    public Curve blendCurve;                        // strength during a fade; without a curve, it rises evenly
    public float duration;                          // seconds of a fade
    public float blendFactor = 1;
    public int priority;                            // of two looks played at once, the one with the lower number shows

    [NotStored] bool? _isFullSetting;
    [NotStored] Texture _shadowGradientTexture2D;
    [NotStored] Picture _shadowRampRt;
    [NotStored] FogSetting _fogSetting;

    static Texture plainLookUp;

    public float LastBlend { get; set; }

    /// Whether this look hides the looks behind it. Only their haze and their camera movement may still show.
    public bool isFullSetting => _isFullSetting ??=
        enableLensFilter && enableHotspot && enableExposure && enableLUT && enableSkybox && enableShadow && enableBlur && enableFluid2D;

    /// Whether this look completely hides the looks behind it.
    public bool CoversEverything => isFullSetting && enableCameraShake && fogSetting.Is(out var fog) && fog.enableFog;

    public FogSetting fogSetting
    {
        get
        {
            if (_fogSetting == null) _fogSetting = Get<FogSetting>();
            return _fogSetting;
        }
    }

    public Texture shadowGradientTexture2D
    {
        get
        {
            if (_shadowGradientTexture2D == null) _shadowGradientTexture2D = ShaderTool.GradientToTexture2D(shadowGradient, ArtSettingManager.RampWidth);
            return _shadowGradientTexture2D;
        }
    }

    public Picture shadowGradRt
    {
        get
        {
            if (_shadowRampRt != null) return _shadowRampRt;
            _shadowRampRt = new(ArtSettingManager.RampWidth, 1) { Name = "ShadowRampRt" };
            Picture.RunPass(shadowGradientTexture2D, _shadowRampRt);
            return _shadowRampRt;
        }
    }

    /// A colour table that changes nothing, used where an `ArtSetting` has no table of its own.
    public static Texture NeutralLookUpTable
    {
        get
        {
            if (plainLookUp != null) return plainLookUp;
            plainLookUp = new Texture(LookUpTableSide * LookUpTableSide, LookUpTableSide) { Name = "Plain colours" };
            plainLookUp.Write(0, 0, LookUpTableSide * LookUpTableSide, LookUpTableSide, MakeLookUpTable(LookUpTableSide, static color => color));
            return plainLookUp;
        }
    }

    /// Returns the pixels of a table, four bytes each, the top row first. The table says which colour replaces each colour.
    public static byte[] MakeLookUpTable(int side, Func<Color, Color> change)
    {
        var pixels = new byte[side * side * side * 4];
        for (int row = 0; row < side; row++)
            for (int column = 0; column < side * side; column++)
            {
                var color = change(new Color(column % side, side - 1 - row, column / side, side - 1) * (1f / (side - 1)));
                int at = (row * side * side + column) * 4;
                (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) = (Byte(color.R), Byte(color.G), Byte(color.B), 255);
            }
        return pixels;

        static byte Byte(float share) => (byte)MathF.Round(Math.Clamp(share, 0, 1) * 255);
    }

    public override void OnStart() => UpdateBlurParams();

    public void UpdateBlurParams() => (backgroundBlur, blurMultiplier) = (Math.Clamp(backgroundBlur, 0, 1), Math.Clamp(blurMultiplier, 0.1f, 1));

    public bool ValidDimensions(Texture tex2d) => tex2d != null && tex2d.Height == (int)MathF.Sqrt(tex2d.Width);

    /// Converts nothing: it only logs a message if the texture can't be a look-up table.
    public void Convert(Texture temp2DTex)
    {
        if (temp2DTex == null) TavikDebug.LogArtSettingsError("Couldn't color correct with 3D LUT texture. Image Effect will be disabled.");
        else if (!ValidDimensions(temp2DTex))
        {
            TavikDebug.LogArtSettingsWarning("The given 2D texture " + temp2DTex.Name + " cannot be used as a 3D LUT.");
            basedOnTempTex = "";
        }
    }

    public void Update3DLut() { }

    public override void OnDestroyed()
    {
        TavikGameObject.Destroy(_shadowGradientTexture2D);
        TavikGameObject.Destroy(_shadowRampRt);
    }
}
