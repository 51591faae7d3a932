namespace Game.MiniGames.Salon.MakeUp.Painting;

/// <summary>A part of the face that can be made up.</summary>
/// <param name="Part">The part's name in the doll's looks.</param>
/// <param name="Colours">The colours of the looks, by their numbers.</param>
/// <param name="Slots">The doll's slots that show the part.</param>
/// <param name="Middle">The middle of the part, in pixels of the doll's art from her chin.</param>
/// <param name="Radius">The radius of the tool, in the same pixels.</param>
/// <param name="Height">The height of the view while the part is painted, in units.</param>
/// <param name="Tool">The name of the tool's picture; its coloured tip is a picture of its own.</param>
sealed record FacePart(string Part, string[] Colours, string[] Slots, Vector2 Middle, float Radius, float Height, string Sound, string Tool)
{
    /// <summary>Whether the make-up lies on the lids, which are closed for it. No doll has such make-up from the start.</summary>
    public bool IsOnLids { get; init; }

    /// <summary>The place of the tool that nobody holds, in the same pixels: on her cheek, away from the eyes.</summary>
    public Vector2 Rest { get; init; } = new(40, -34);

    /// <summary>The look of the part without make-up.</summary>
    public string Bare => IsOnLids ? "" : Part + "_basic";

    /// <summary>The same part, worked on with the pad, which has no colour of its own.</summary>
    public FacePart Cleaned => this with { Tool = "pad", Sound = "sfx_clean_up_face" };

    /// <summary>Frames the part beside the panel, which is wider than the bar.</summary>
    public ActionCameraPreset View(Client client) =>
        ActionCameraPreset.Around(client.Doll.BoneToWorld("head", Middle) + new Vector2(0.1f * Height, 0), new Vector2(1.33f, 1) * Height);
}
