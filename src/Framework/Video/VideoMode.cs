namespace Ovra;

/// <summary>Where a video comes from.</summary>
public enum VideoMode { VideoClip = 0, LocalPath = 1, AssetBundle = 2, URLAndCache = 3 }

/// <summary>What is heard with a video.</summary>
public enum AudioMode { FromVideo = 0, AudioName = 1, AudioClip = 2 }

/// <summary>How a video fills the screen: as wide as it, wholly inside, or covering it.</summary>
public enum VideoAspectRatio { FitHorizontally, FitInside, FitOutside }
