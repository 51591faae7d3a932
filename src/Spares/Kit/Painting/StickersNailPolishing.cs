namespace Spares.Kit.Painting;

/// <summary>Small stickers, one each frame, without a sound or an end.</summary>
public class StickersNailPolishing(IReadOnlyList<string> pictures) : Stamping(PaintingState.NAIL_POLISH_STICKERS, null, pictures);
