@echo off
rem Starts the game by a double click, and builds it when a source is newer.
cd /d "%~dp0"
dotnet --version >nul 2>nul
if errorlevel 1 (
  echo Please install the .NET 10 SDK first: https://dotnet.microsoft.com/download
  pause
  exit /b 1
)

set program=src\Laneway\bin\play\Laneway.exe
set built=src\Laneway\obj\built
set "made=src\\[^\\]+\\(bin|obj)(\\|$)"
set "sources=Get-Item src, data, Directory.*; Get-ChildItem src, data -Recurse | Where-Object FullName -notmatch '%made%'"
set "newer=@(& { %sources% } | Where-Object LastWriteTime -gt (Get-Item %built%).LastWriteTime).Count"
call :check
if not errorlevel 1 goto play

echo Building Laneway. The first time this fetches 200 MB and takes a few minutes.
if not exist src\Laneway\obj mkdir src\Laneway\obj
copy /y nul %built%.try >nul
if errorlevel 1 (
  echo Laneway cannot write here. Please move the whole folder to another place, such as your documents.
  pause
  exit /b 1
)
:wait
rem a file that is written to opens for nobody else: who starts the game twice waits for the first build
set result=busy
(call :build 9>%built%.lock) 2>nul
if %result%==busy if exist %built%.lock (
  timeout /t 2 /nobreak >nul
  goto wait
)
del %built%.lock 2>nul
if not %result%==0 (
  pause
  exit /b 1
)

:play
start "" %program%
exit /b

:check
if not exist %program% exit /b 1
if not exist %built% exit /b 1
powershell -NoProfile -Command "exit %newer%" >nul 2>nul
exit /b %errorlevel%

:build
call :check
set result=%errorlevel%
if %result%==0 exit /b
rem what is changed from now on counts for the next start; folders are newer when a file has gone, so make ours first
for /d %%p in (src\*) do (
  if not exist "%%p\bin" mkdir "%%p\bin"
  if not exist "%%p\obj" mkdir "%%p\obj"
)
type nul > %built%.soon
set build=dotnet publish src\Laneway -c Release -o src\Laneway\bin\play -nologo -v quiet --tl:on
rem compiled for this computer it starts sooner; where that cannot be done it starts all the same
%build% -p:PublishReadyToRun=true
if errorlevel 1 %build%
set result=%errorlevel%
if %result%==0 move /y %built%.soon %built% >nul
exit /b
