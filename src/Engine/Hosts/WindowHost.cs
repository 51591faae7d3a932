using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// Runs the game in a window, with the real clock. Without OpenGL it draws by processor; without a sound device it is silent.
/// </summary>
public sealed unsafe class WindowHost(string title)
{
    /// <summary>After so many seconds without a visible scene, the player is told that something went wrong.</summary>
    const float LongestPassage = 5;

    /// <summary>
    /// How many steps the welcome picture stays after the first scene has begun: that scene takes its cover away in them.
    /// </summary>
    const int StepsToUncover = 4;

    const int MillisecondsBetweenCalls = 500;

    /// <summary>The game keeps its full frame rate for this long after the last touch.</summary>
    const double SecondsToCalm = 3;

    /// <summary>After so long without a touch, the game no longer keeps the computer awake.</summary>
    const double SecondsToSleep = 600;

    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly WindowMemory memory = new();
    readonly MouseButtons buttons = new();
    double lastTouch;

    SDL_Window* window;
    IWindowSurface? surface;
    int stepsBehindCover;
    volatile bool isCalled;
    bool isMinimised, isFullScreen, isShown;

    /// <summary>True if the system ends the program, and doesn't wait for an answer.</summary>
    volatile bool isHurried;

    /// <summary>
    /// True while the family is asked at the end. Whatever the disk takes is saved then, so that the system may end the program.
    /// </summary>
    volatile bool isAsking;

    /// <summary>Shows the first scene and returns the program's exit code when the player closes the window.</summary>
    /// <param name="welcome">A picture that fills the window until the first scene is there.</param>
    /// <param name="prepare">
    /// The game's own preparation before its first run. It reads files while the window opens, which takes as long.
    /// </param>
    public int Run(string firstScene, string welcome, string icon, Action prepare)
    {
        if (!DataFolder.Claim())
        {
            Log.Info("The game is already open.");
            DataFolder.Call();
            return 0;
        }
        Task.Run(WindowMemory.Prepare);
        var picture = Task.Run(() => new WelcomePicture(welcome));
        var preparation = Task.Run(prepare);
        try
        {
            SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"); // the first call into a library
        }
        catch (Exception missing) when (PlainMessage.IsMissing(missing))
        {
            return missing is IOException ? AskToUnpack() : Explain(missing, "SDL3 can't be loaded.");
        }
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"); // the click that brings the window to the front counts as a tap, too
        if (!FindScreen())
        {
            Log.Error($"There is no screen to draw on: {SDL_GetError()}");
            return 1;
        }
        Device.Ask();
        try
        {
            var remembers = DataFolder.IsWritable;
            if (!remembers) WarnOfForgetting();
            Welcome(picture, icon, preparation);
            World.Load(firstScene);
            using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndCleanly);
            using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndCleanly); // comes right after it at a log-out
            using var connection = new XConnection();
            using var calls = new Timer(_ => isCalled |= DataFolder.TakeCall(), null, MillisecondsBetweenCalls, MillisecondsBetweenCalls);
            using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndCleanly);
            Loop();
            WindowMemory.Remember(window);
            World.RaiseQuitting();
            if (remembers && !isHurried && SafeFile.IsWaitingForRoom) AskForRoom();
            return World.FatalError is { } reason ? throw new InvalidOperationException("There is no game without it.", reason) : 0;
        }
        catch (Exception exception) when (!isShown || World.FatalError != null)
        {
            return Explain(exception);
        }
        finally
        {
            Speaker.Close();
            surface?.Dispose();
            SDL_DestroyWindow(window);
            SDL_Quit();
        }
    }

    /// <summary>
    /// Connects to the screen: on Linux through X11, if it is there, because on Wayland SDL can wait for ever for its window, once another
    /// of its threads has read the answer. <c>SDL_VIDEO_DRIVER</c> overrules this.
    /// </summary>
    static bool FindScreen()
    {
        if (OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return true;
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
        return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Opens the window with its first picture, while the run of the game is prepared.</summary>
    void Welcome(Task<WelcomePicture> picture, string icon, Task preparation)
    {
        var beginning = preparation.ContinueWith(done =>
        {
            done.GetAwaiter().GetResult();
            World.BeginRun();
        }, TaskScheduler.Default);
        OpenWindow();
        using (var shown = picture.GetAwaiter().GetResult()) surface!.Show(shown.Draw);
        DriverTrial.Pass();
        ShowIcon(icon);
        beginning.GetAwaiter().GetResult();
        FollowSize();
        FollowSafeArea();
        PictureShelf.WorksAhead = true;
        World.SceneChanged += _ =>
        {
            if (!isShown) return;
            surface!.ForgetUnused();
            Allocator.TidyUp();
        };
    }

    /// <summary>
    /// Tells what to do when the program is alone. Windows shows a .zip like a folder, and starts a program in it without the files beside
    /// it.
    /// </summary>
    int AskToUnpack()
    {
        PlainMessage.Show(title,
            $"Please unpack the whole downloaded file first: right-click it and choose \"Extract\". Then open {title} in the new folder.\n\n"
            + "If that is done already, put the game back beside its folder \"assets\".",
            $"Сначала распакуйте весь скачанный файл: щёлкните по нему правой кнопкой и выберите «Извлечь». Затем откройте {title} "
            + "в новой папке.\n\nЕсли это уже сделано, верните игру на место, рядом с папкой «assets».");
        return 1;
    }

    /// <summary>Shows the player why the game can't start. Without its font or its assets, the game can't show this itself.</summary>
    int Explain(Exception reason, string? detail = null)
    {
        Log.Error(reason, "starting the game");
        DriverTrial.Pass(); // the driver hasn't ended the program, so the repaired game may use it at once
        detail = "\n\n" + (detail ?? reason.GetBaseException().Message);
        PlainMessage.Show(title,
            $"Please download and unpack {title} again: a part of it is missing or damaged. What was made in it is kept." + detail,
            $"Скачайте и распакуйте {title} ещё раз: часть игры пропала или повреждена. Всё, что в ней сделано, сохранится." + detail,
            window);
        return 1;
    }

    /// <summary>Tells the player that nothing can be saved, before something is made that would be missed. The game can be played.</summary>
    void WarnOfForgetting()
    {
        PlainMessage.Show(title,
            $"You can play, but {title} will forget what is made today, because it can't write in its folder:\n\n{DataFolder.Root}",
            $"Играть можно, но {title} не запомнит того, что сделано сегодня: в эту папку ничего нельзя записать.\n\n{DataFolder.Root}");
    }

    /// <summary>Lets the family make room on a disk that has become full during the game, while everything is still in memory.</summary>
    void AskForRoom()
    {
        isAsking = true;
        PlainMessage.Show(title,
            $"What was made today is not saved yet, because the disk is full. Please make some room there, then press OK.\n\n{DataFolder.Root}",
            "То, что сделано сегодня, ещё не сохранено: на диске нет места. Освободите немного места и нажмите «ОК»."
            + $"\n\n{DataFolder.Root}", window);
        isAsking = false;
        SafeFile.Finish();
    }

    /// <summary>Ends the game as a closed window does, with everything saved, when the system asks the program to end.</summary>
    void EndCleanly(PosixSignalContext signal)
    {
        (signal.Cancel, isHurried) = (!isAsking, true);
        World.Quit();
    }

    void OpenWindow()
    {
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        // On Wayland, a maximised window shrinks again, or the system even ends the game, if the window gets its least size, or its first
        // picture, before the system has arranged it.
        var waits = SDL_GetCurrentVideoDriver() == "wayland";
        if (waits) flags |= SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        OpenGlSurface.Prepare();
        if (GraphicsCard.MayBeThere && DriverTrial.Begin())
            window = WindowMemory.Open(title, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        surface = window == null ? null : OpenGlSurface.Open(window);
        if (surface == null)
        {
            Log.Info("No graphics card with OpenGL here: drawing by processor.");
            if (window != null) SDL_DestroyWindow(window);
            window = WindowMemory.Open(title, flags);
            if (window == null) throw new InvalidOperationException($"No window could be opened: {SDL_GetError()}");
            surface = new ProcessorSurface(window);
        }
        SDL_SetWindowMinimumSize(window, WindowPlace.LeastWidth, WindowPlace.LeastHeight);
        if (!waits) return;
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
    }

    /// <summary>Sets the window's icon, which the system also shows among the open programs.</summary>
    void ShowIcon(string name)
    {
        const float side = 128;
        var art = new SvgFile(Path.Join(Assets.Root, "art", name + ".svg"));
        using var drawn = art.Draw(art.Size(), side / art.Size().X);
        using var pixels = SKBitmap.FromImage(drawn);
        var format = pixels.ColorType == SKColorType.Rgba8888
            ? SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 : SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888;
        var icon = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, format, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    void Loop()
    {
        var before = watch.Elapsed.TotalSeconds;
        while (!World.IsQuitting)
        {
            TakeEvents();
            NoticeRelease();
            FollowSleep();
            FollowTyping();
            if (isCalled) ComeForward();
            if (!isMinimised) FollowSize(); // before the step, in which the scene arranges itself for the next picture
            var now = watch.Elapsed.TotalSeconds;
            memory.Follow(window, now);
            World.Step((float)(now - before));
            before = now;
            if (!isShown && Time.RealNow < LongestPassage && (World.Scene is not { IsSeen: true } || ++stepsBehindCover < StepsToUncover))
            {
                Thread.Sleep(1);
                continue;
            }
            if (!isMinimised) surface!.Show(Painter.DrawScreen);
            if (!isShown)
            {
                Speaker.Open();
                Allocator.TidyUpLater();
            }
            isShown = true;
            var isCalm = IsCalm(now);
            var frameRate = isCalm ? Math.Min(Screen.FrameRate, Screen.CalmFrameRate) : Screen.FrameRate;
            var left = 1.0 / frameRate - (watch.Elapsed.TotalSeconds - now);
            if (isCalm && left > 0) AwaitTouch(left);
            else if (isMinimised || (left > 0.002 && (!surface!.WaitsForScreen || Screen.FrameRate < Screen.UsualFrameRate)))
                Thread.Sleep((int)(Math.Max(left, 0.001) * 1000));
        }
    }

    /// <summary>
    /// True while nobody touches anything and nothing moves quickly. Drawing by processor then takes half the frame rate, which keeps a
    /// laptop cool.
    /// </summary>
    bool IsCalm(double now) => !Painter.HasCard && !Pointer.IsDown && now - lastTouch > SecondsToCalm && (isMinimised || !Motion.IsQuick);

    /// <summary>Waits for the next frame, but ends the wait as soon as the player does anything.</summary>
    void AwaitTouch(double seconds)
    {
        SDL_Event e;
        if (SDL_WaitEventTimeout(&e, (int)(seconds * 1000))) Take(e);
    }

    void TakeEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) Take(e);
    }

    /// <summary>
    /// Lets go of what the mouse holds if its button is up, but its release went to another program. X does so where the same press brought
    /// the game to the front, or where another program has come to the front since.
    /// </summary>
    void NoticeRelease()
    {
        float x, y;
        if (!buttons.AreUnsure || !buttons.AreDown || SDL_GetGlobalMouseState(&x, &y) != 0) return;
        TakeEvents(); // if the release has come just now, it says where
        if (!buttons.AreDown) return;
        buttons.Forget();
        int left, top;
        SDL_GetWindowPosition(window, &left, &top);
        Pointer.Release(Picture.Clamp(FromWindow(x - left, y - top)));
    }

    /// <summary>
    /// Presses a button that is down without a report: since the release that SDL has missed, it takes the button for pressed.
    /// </summary>
    void NoticePress(SDL_MouseMotionEvent e)
    {
        if (!buttons.AreUnsure || buttons.AreDown) return;
        var pressed = (uint)SDL_GetGlobalMouseState(null, null);
        if (pressed != 0 && buttons.Press(BitOperations.TrailingZeroCount(pressed) + 1))
            Press(FromWindow(e.x - e.xrel, e.y - e.yrel));
    }

    void Take(in SDL_Event e)
    {
        if (e.Type is >= SDL_EventType.SDL_EVENT_KEY_DOWN and < SDL_EventType.SDL_EVENT_CLIPBOARD_UPDATE)
            lastTouch = watch.Elapsed.TotalSeconds;
        if (e.Type is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST)
            memory.Notice(watch.Elapsed.TotalSeconds);
        if (e.Type is SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST or SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE
            && SDL_GetCurrentVideoDriver() == "x11") buttons.Doubt();
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: World.Quit(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED: FollowSafeArea(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: World.RaiseFocused(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: World.RaiseFocused(false); break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN:
                isFullScreen = true;
                // A screen that vanishes while SDL still waits for the window's last move ends the game: a monitor is switched off, or its
                // resolution changes. So the waiting ends here.
                if (SDL_GetCurrentVideoDriver() == "x11") SDL_SyncWindow(window);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN: isFullScreen = false; break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: Minimise(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: Minimise(false); break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !e.adevice.recording: Speaker.Open(); break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                NoticePress(e.motion);
                Pointer.Move(Picture.Clamp(FromWindow(e.motion.x, e.motion.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN: PressButton(e.button); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                // If the mouse was let go while the window was minimised, only the release of the next click is reported.
                if (!buttons.IsDown(e.button.button) && !isMinimised) PressButton(e.button);
                if (buttons.Release(e.button.button)) Pointer.Release(Picture.Clamp(FromWindow(e.button.x, e.button.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: Pointer.Turn(e.wheel.y); break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN: Press(FromTouch(e.tfinger), (long)e.tfinger.fingerID); break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION: Pointer.Move(Picture.Clamp(FromTouch(e.tfinger)), (long)e.tfinger.fingerID); break;
            case SDL_EventType.SDL_EVENT_FINGER_UP: Pointer.Release(Picture.Clamp(FromTouch(e.tfinger)), (long)e.tfinger.fingerID); break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED: Pointer.Cancel((long)e.tfinger.fingerID); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !e.key.repeat: PressKey(KeyMap.Find(e.key.scancode)); break;
            case SDL_EventType.SDL_EVENT_KEY_UP: Keys.Release(KeyMap.Find(e.key.scancode)); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: Keys.Type(Marshal.PtrToStringUTF8((nint)e.text.text) ?? ""); break;
        }
    }

    /// <summary>
    /// Where the game can be touched. On the bars beside it, nothing can be pressed; a drag that comes there goes on at the picture's edge.
    /// </summary>
    static Box Picture => new(Vector2.Zero, Screen.Size);

    static void Press(Vector2 place, long finger = Pointer.Mouse)
    {
        if (Picture.Contains(place)) Pointer.Press(place, finger);
    }

    void PressButton(SDL_MouseButtonEvent e)
    {
        if (buttons.Press(e.button)) Press(FromWindow(e.x, e.y));
    }

    void PressKey(Key key)
    {
        if (key == Key.F11) SDL_SetWindowFullscreen(window, isFullScreen = !isFullScreen);
        else if (key != Key.None) Keys.Press(key);
    }

    void Minimise(bool minimised)
    {
        if (isMinimised == minimised) return;
        isMinimised = minimised;
        if (minimised) buttons.Forget();
        World.RaisePaused(minimised);
    }

    /// <summary>Raises the window when the player has started the game a second time.</summary>
    void ComeForward()
    {
        isCalled = false;
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1");
        if (isMinimised) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    void FollowSize()
    {
        var size = surface!.Size;
        if (Screen.Size == new Vector2(size.Width, size.Height)) return;
        Screen.Resize(size.Width, size.Height);
        FollowSafeArea();
    }

    void FollowSafeArea()
    {
        SDL_Rect area;
        if (!SDL_GetWindowSafeArea(window, &area)) return;
        var safe = new Box(Vector2.Round(FromWindow(area.x, area.y + area.h)), Vector2.Round(FromWindow(area.x + area.w, area.y)));
        Screen.SafeArea = Picture.Intersect(safe);
    }

    void FollowSleep()
    {
        var staysOn = Screen.NeverSleeps && !isMinimised && watch.Elapsed.TotalSeconds - lastTouch < SecondsToSleep;
        if (staysOn == !SDL_ScreenSaverEnabled()) return;
        if (staysOn) SDL_DisableScreenSaver();
        else SDL_EnableScreenSaver();
    }

    /// <summary>Asks for letters only while a field gets them: a tablet covers half of the game with its keyboard then.</summary>
    void FollowTyping()
    {
        var types = InputField.Focused != null;
        if (types == SDL_TextInputActive(window)) return;
        if (types) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    /// <summary>Converts a place in the window, in points from the upper left, to pixels of the picture from the lower left.</summary>
    Vector2 FromWindow(float x, float y)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return FromShare(x / width, y / height);
    }

    Vector2 FromTouch(SDL_TouchFingerEvent finger) => FromShare(finger.x, finger.y);

    Vector2 FromShare(float x, float y)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return PicturePlace.FromWindow(new(x, y), width, height) * Screen.Size;
    }
}
