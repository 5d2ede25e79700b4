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
if not exist %program% goto build
if not exist %built% goto build
powershell -NoProfile -Command "exit %newer%" >nul 2>nul
if not errorlevel 1 goto play

:build
echo Building Laneway, which takes a minute the first time...
rem what is changed from now on counts for the next start; folders are newer when a file has gone, so make ours first
for /d %%p in (src\*) do (
  if not exist "%%p\bin" mkdir "%%p\bin"
  if not exist "%%p\obj" mkdir "%%p\obj"
)
type nul > %built%.soon
set build=dotnet publish src\Laneway -c Release -o src\Laneway\bin\play -nologo -v quiet -clp:ErrorsOnly
rem compiled for this computer it starts sooner; where that cannot be done it starts all the same
%build% -p:PublishReadyToRun=true >nul 2>nul
if errorlevel 1 %build%
if errorlevel 1 (
  pause
  exit /b 1
)
move /y %built%.soon %built% >nul

:play
start "" %program%
