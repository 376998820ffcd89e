// later: its contents.
public class PixelShaderPresetsData : Asset;
