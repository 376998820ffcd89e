/*
 * Folds several looks into one and hands the result to the components that show it.
 * `SetupFirstArtsetting` loads the first look into the START slot and draws its ramps and colour
 * table into pictures. Further looks are copied into END one at a time, and `BlendArtSetting`
 * mixes END into START by weight. Plain values build up in the slot and textures in the pictures,
 * so a new round must start both afresh. Order matters: at full weight, a later look hides the
 * earlier ones in the parts that it enables. `ApplyArtSettingToComponent` passes on the result.
 */
namespace Tavik.Visual;

// Blends one look of a scene into the next: its light, colours, haze and blur.
public partial class ArtSettingManager
{
    /// <summary>
    /// The side must agree with the one in `ArtSetting`, whose neutral table is also 16 * 16 = 256
    /// wide and 16 high.
    /// </summary>
    const int CloudPictureSize = 256, LookUpTableSide = 16;

    // The values of a look while it is being blended.
    class Slot
    {
        public bool enableExposure, enableLensFilter, enableHotspot, enableLUT, enableShadow, enableSkybox, enableFog, enableBlur, enableCameraShake;
        public Color topColor, bottomColor, hotspotColor, skyColor;
        public float backBlurOffset, blurMultiplier, exposure, shadowIntensity, shadowIntensityOffset;
        public float blurAll;                       // a share and not a switch, so that the blur doesn't begin with a jolt
        public float backBlurInteration;            // not a whole number, for the same reason
        public Vector2 scrollShadowSpeed;
        /// <summary>
        /// Only references: the textures belong to the look or are shared, so `FreePictures` leaves
        /// them alone.
        /// </summary>
        public Texture shadowGradient2D, fogGradient2D, lut2D;
        public bool hasClouds, hasFog, hasColors;   // whether they show at all; if not, the shaders skip them
        public readonly BrownianMotion.PositionMoveParams positionMoveParams = new();
        public readonly BrownianMotion.RotationMoveParams rotationMoveParams = new() { _enableRotationNoise = true };
    }

    readonly Slot[] slots = [new(), new()];
    Picture shadowRampRt, fogRampRt, shadowRt, lutRt, lutRtExposure;

    public Picture ShadowRampRt => GetOrCreate(ref shadowRampRt, "ShadowRampRt", RampWidth, 1);
    public Picture FogRampRt => GetOrCreate(ref fogRampRt, "fogRampRt", RampWidth, 1);
    /// <summary>
    /// Repeats at its edges, so that a lookup that has scrolled past one side goes on at the other.
    /// </summary>
    public Picture ShadowRt => GetOrCreate(ref shadowRt, "shadowRt", CloudPictureSize, CloudPictureSize, TextureWrap.Repeat);
    public Picture LUTRt => GetOrCreate(ref lutRt, "LUTRt", LookUpTableSide * LookUpTableSide, LookUpTableSide);
    public Picture LUTRtExposure => GetOrCreate(ref lutRtExposure, "LUTRtExposure", LookUpTableSide * LookUpTableSide, LookUpTableSide);

    /// <summary>
    /// Makes the picture at first use and then hands back the same one, so a later call with
    /// another size or wrap changes nothing.
    /// </summary>
    static Picture GetOrCreate(ref Picture picture, string name, int width, int height, TextureWrap wrap = TextureWrap.Clamp)
    {
        if (picture == null) picture = new(width, height) { Name = name, wrap = wrap };
        return picture;
    }

    void FreePictures()
    {
        // Reads the fields and not the properties, which would create pictures just to destroy
        // them.
        foreach (var picture in new[] { shadowRampRt, fogRampRt, shadowRt, lutRt, lutRtExposure }) TavikGameObject.Destroy(picture);
    }

    /// <summary>
    /// The pictures outlive a round of blending. Without these passes, the new looks would be mixed
    /// into the last result instead of into the first look.
    /// </summary>
    void SetupFirstArtsetting(ArtSetting first)
    {
        CopyArtSettingTo(first, START);
        var start = slots[START];
        Picture.RunPass(start.shadowGradient2D, ShadowRampRt);
        Picture.RunPass(start.fogGradient2D, FogRampRt);
        Picture.RunPass(start.lut2D, LUTRt);
    }

    /// <summary>
    /// Copies the values of switched-off parts too. In END, the switches decide what
    /// `BlendArtSetting` takes; in START, the values are the base that shows where no later look
    /// replaces them. `art` must not be null, but it may lack haze.
    /// </summary>
    void CopyArtSettingTo(ArtSetting art, int layer)
    {
        var (slot, fog) = (slots[layer], art.fogSetting);
        (slot.enableExposure, slot.enableLensFilter, slot.enableHotspot, slot.enableLUT) = (art.enableExposure, art.enableLensFilter, art.enableHotspot, art.enableLUT);
        (slot.enableShadow, slot.enableSkybox, slot.enableBlur, slot.enableCameraShake) = (art.enableShadow, art.enableSkybox, art.enableBlur, art.enableCameraShake);
        slot.enableFog = fog != null && fog.enableFog;
        (slot.topColor, slot.bottomColor, slot.hotspotColor, slot.skyColor) = (art.topColor, art.bottomColor, art.hotspotColor, art.skyColor);
        (slot.backBlurOffset, slot.backBlurInteration) = (art.backBlurOffset, art.backBlurIteration);
        (slot.blurMultiplier, slot.blurAll) = (Math.Clamp(art.blurMultiplier, 0.1f, 1), art.blurAll ? 1 : 0);
        (slot.exposure, slot.lut2D) = (art.exposure, art.lutTexture != null ? art.lutTexture : ArtSetting.NeutralLookUpTable);
        (slot.shadowIntensity, slot.shadowIntensityOffset, slot.scrollShadowSpeed) = (art.shadowIntensity, art.shadowIntensityOffset, art.scrollShadowSpeed);
        // The look builds this texture once and keeps it, so a later change to its gradient
        // doesn't show here.
        slot.shadowGradient2D = art.shadowGradientTexture2D;
        slot.fogGradient2D = fog != null ? fog.fogGradientTexture2D : TransparentRamp;
        (slot.hasClouds, slot.hasFog, slot.hasColors) = (IsSeen(art.shadowGradient), fog != null && IsSeen(fog.fogZ), art.lutTexture != null || art.exposure != 1);
        BrownianCopyParams(art.positionMoveParams, slot.positionMoveParams);
        BrownianCopyParams(art.rotationMoveParams, slot.rotationMoveParams);
    }

    /// <summary>
    /// One stop with some opacity is enough: alphas of 0, 0 and 0.3 count as seen. A missing
    /// gradient doesn't.
    /// </summary>
    static bool IsSeen(Gradient ramp)
    {
        if (ramp is null) return false;
        for (int i = 0; i < ramp.Stops.Count; i++)
            if (ramp.Stops[i].Color.A > 0) return true;
        return false;
    }

    static Texture transparentRamp;

    /// <summary>
    /// One pixel wide, made from no gradient and shared by the looks without haze, so that the pass
    /// in `SetupFirstArtsetting` has a texture to read.
    /// </summary>
    static Texture TransparentRamp
    {
        get
        {
            if (transparentRamp == null) transparentRamp = ShaderTool.GradientToTexture2D(null, 1);
            return transparentRamp;
        }
    }

    /// <summary>
    /// Copies value by value into the slot's own object, because blending writes to it and would
    /// otherwise change the look itself. The noise is switched on whatever `from` says.
    /// </summary>
    static void BrownianCopyParams(BrownianMotion.PositionMoveParams from, BrownianMotion.PositionMoveParams to)
    {
        to._enablePositionNoise = true;
        (to._positionAmplitude, to._positionFrequency) = (from._positionAmplitude, from._positionFrequency);
        (to._positionFractalLevel, to._positionScale) = (from._positionFractalLevel, from._positionScale);
    }

    static void BrownianCopyParams(BrownianMotion.RotationMoveParams from, BrownianMotion.RotationMoveParams to)
    {
        to._enableRotationNoise = true;
        (to._rotationAmplitude, to._rotationFrequency) = (from._rotationAmplitude, from._rotationFrequency);
        (to._rotationFractalLevel, to._rotationScale) = (from._rotationFractalLevel, from._rotationScale);
    }

    /// <summary>
    /// Leaves START untouched wherever END has a part switched off. Exposure, for example, goes
    /// from 1 to 1.5 when a look with 2 is blended at 0.5; a further look with 1 at 0.5 then brings
    /// it to 1.25.
    /// </summary>
    void BlendArtSetting(float blend)
    {
        var (start, end) = (slots[START], slots[END]);
        // At a weight of 0, a look must not make the shaders draw its parts. At other weights the
        // flags are only added, not cleared: clouds that fade towards a clear sky still have to be
        // drawn on the way.
        if (blend != 0)
        {
            start.hasClouds |= end.enableShadow && end.hasClouds;
            start.hasFog |= end.enableFog && end.hasFog;
            start.hasColors |= (end.enableLUT || end.enableExposure) && end.hasColors;
        }
        if (end.enableLensFilter) (start.topColor, start.bottomColor) = (BlendUnclamped(start.topColor, end.topColor, blend), BlendUnclamped(start.bottomColor, end.bottomColor, blend));
        if (end.enableHotspot) start.hotspotColor = BlendUnclamped(start.hotspotColor, end.hotspotColor, blend);
        if (end.enableBlur)
        {
            (start.backBlurOffset, start.backBlurInteration) = (Blend(start.backBlurOffset, end.backBlurOffset, blend), Blend(start.backBlurInteration, end.backBlurInteration, blend));
            (start.blurMultiplier, start.blurAll) = (Blend(start.blurMultiplier, end.blurMultiplier, blend), Blend(start.blurAll, end.blurAll, blend));
        }
        if (end.enableExposure) start.exposure = Blend(start.exposure, end.exposure, blend);
        if (end.enableShadow)
        {
            (start.shadowIntensity, start.shadowIntensityOffset) = (Blend(start.shadowIntensity, end.shadowIntensity, blend), Blend(start.shadowIntensityOffset, end.shadowIntensityOffset, blend));
            start.scrollShadowSpeed = Blend(start.scrollShadowSpeed, end.scrollShadowSpeed, blend) + shadowScrollSpeed;
            BlendInto(ShadowRampRt, end.shadowGradient2D, blend);
        }
        if (end.enableSkybox) start.skyColor = Blend(start.skyColor, end.skyColor, blend);
        if (end.enableFog) BlendInto(FogRampRt, end.fogGradient2D, blend);
        if (end.enableLUT) BlendInto(LUTRt, end.lut2D, blend);
        if (end.enableCameraShake) BlendCameraShake(start, end, blend);
    }

    /// <summary>
    /// A share outside 0 to 1 goes past the ends, as a fade curve may ask: from 0.2 to 0.6 at 1.5
    /// gives 0.8.
    /// </summary>
    static Color BlendUnclamped(Color from, Color to, float share) => from + (to - from) * share;

    static void BlendInto(Picture ramp, Texture other, float blend)
    {
        // The ramp is both a source and the target of the blend, and a pass can't reliably read
        // the picture it draws into, so it reads a borrowed copy.
        var before = Picture.Borrow(ramp.Width, ramp.Height);
        Picture.RunPass(ramp, before);
        ShaderTool.BlendTextures(before, other, blend, ramp);
        Picture.Return(before);
    }

    static void BlendCameraShake(Slot start, Slot end, float blend)
    {
        var (move, rotate, toMove, toRotate) = (start.positionMoveParams, start.rotationMoveParams, end.positionMoveParams, end.rotationMoveParams);
        move._positionAmplitude = Blend(move._positionAmplitude, toMove._positionAmplitude, blend);
        move._positionFrequency = Blend(move._positionFrequency, toMove._positionFrequency, blend);
        // The cast drops the fraction, so the level moves in whole steps: from 2 to 5, halfway
        // gives 3.5 and thus 3.
        move._positionFractalLevel = (int)Blend((float)move._positionFractalLevel, toMove._positionFractalLevel, blend);
        move._positionScale = Blend(move._positionScale, toMove._positionScale, blend);
        rotate._rotationAmplitude = Blend(rotate._rotationAmplitude, toRotate._rotationAmplitude, blend);
        rotate._rotationFrequency = Blend(rotate._rotationFrequency, toRotate._rotationFrequency, blend);
        rotate._rotationFractalLevel = (int)Blend((float)rotate._rotationFractalLevel, toRotate._rotationFractalLevel, blend);
        rotate._rotationScale = Blend(rotate._rotationScale, toRotate._rotationScale, blend);
    }

    void ApplyArtSettingToComponent(int layer)
    {
        var slot = slots[layer];
        var scene = ArtsettingScene;
        if (LensFilter != null) LensFilter.LockHotSpotPosition();
        if (AnimateShadow != null)
            AnimateShadow.UpdateParametes(shadowSpeed, shadowDistorsion, slot.shadowIntensity, slot.shadowIntensityOffset, slot.scrollShadowSpeed.X, slot.scrollShadowSpeed.Y,
                shadowScale * (scene != null ? scene.shadowScale : 1));
        // The hot spot and the cloud shadows above are updated at each call; the costlier rest
        // waits for a change in the looks.
        if (!artsettingLayerChanged) return;

        if (LensFilter != null)
        {
            (LensFilter.topColor, LensFilter.bottomColor, LensFilter.hotspotColor) = (slot.topColor, slot.bottomColor, slot.hotspotColor);
            LensFilter.UpdateLens();
        }
        if (BackBlurComponent != null) BackBlurComponent.SetStrength(slot.backBlurInteration, slot.backBlurOffset);
        // The switch goes on as soon as the share leaves 0, and the share carries the strength: at
        // 0.25, everything is blurred, but only by that share.
        if (scene != null) (scene.globalBlur, scene.blurAll, scene.blurAllShare) = (slot.blurMultiplier, slot.blurAll > 0, slot.blurAll);
        // The exposure goes into a second picture, so that `LUTRt` stays free of it and repeated
        // calls don't multiply it in again.
        ShaderTool.TextureMultiply(LUTRt, LUTRtExposure, slot.exposure);
        ShowLook(slot);
        if (mainCameraComponent != null) mainCameraComponent.background = slot.skyColor;
        // Only the camera's drift may follow this line, as the rest must work without it.
        if (BrownianMotionReference == null) return;
        BrownianCopyParams(slot.positionMoveParams, BrownianMotionReference.move);
        BrownianCopyParams(slot.rotationMoveParams, BrownianMotionReference.rotate);
    }
}
