namespace Spares.Kit.Painting;

/// <summary>A painting tool that puts down one small sticker in each frame. It makes no sound and never counts as finished.</summary>
public class StickersNailPolishing(IReadOnlyList<string> pictures) : Stamping(PaintingState.NAIL_POLISH_STICKERS, null, pictures);
