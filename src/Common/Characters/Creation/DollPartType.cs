namespace Common.Characters.Creation;

/// <summary>The parts of a look that can be drawn by lot. A part's name also stands in the names of its skins.</summary>
public enum DollPartType : byte { body, outfit, hair, head, iris, mouth, shoes, brows, earrings, glasses, hats, beads }
