namespace Ovra;

/// <summary>The source of a video.</summary>
public enum VideoMode { VideoClip = 0, LocalPath = 1, AssetBundle = 2, URLAndCache = 3 }

/// <summary>The sound that is played with a video.</summary>
public enum AudioMode { FromVideo = 0, AudioName = 1, AudioClip = 2 }

/// <summary>How a video is fitted to the screen: to its width, wholly inside, or covering all of it.</summary>
public enum VideoAspectRatio { FitHorizontally, FitInside, FitOutside }
